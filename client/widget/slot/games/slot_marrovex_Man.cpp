/*
 * Animates a pilot who flies in, hovers beside the reels, shoots beams at targets and flies off.
 * Two things run side by side: act() swaps the pictures of the one clip, and fly() moves, scales
 * and tilts the body around it. playShoot() times the shots, arm() brings the lamp into position,
 * and throwBeam() reports each hit and, after the last, sends the pilot home.
 */
#include "client/widget/slot/games/slot_marrovex_Man.h"

#include "client/assets.h"
#include "client/widget/slot/SlotCues.h"

#include <algorithm>
#include <cmath>

namespace {

namespace marrovex = slots::marrovex;

constexpr double aimSeconds = 0.5, shotSeconds = 1;
// A target 700 units away is hit after 0.2 s.
constexpr double beamSpeed = 700 / 0.2;  // in units per second
constexpr double reach = 90;             // the distance from the pilot to his lamp when he aims

constexpr Spot enters{520, -160}, home{66, 258}, leaves{-200, 30};  // places of the pilot's middle
// The pilot's scale outside the stage, at his place beside the reels, and while he shoots.
constexpr double afar = 1.5, near = 0.62, forward = 0.8;
// The pilot's tilt when he appears, and when he disappears.
constexpr Angle dives = Angle::radians(-0.8), climbs = Angle::radians(-0.5);
constexpr Point lampInHand{108, 8};  // the lamp's place, relative to the pilot's middle, at full size

// The clip is centred on the body's origin, so the body turns and grows around the pilot's middle.
Clip& clipOf(Node& body, const ClipArt& clip) {
    const auto [width, height] = clip.size;
    return put(body, clip, {-width / 2, -height / 2, width, height}, body.scope().clock());
}

std::vector<Texture> picturesOf(const ClipArt& clip) { return assets.gameAssetsManager.frames(clip.prefix); }

}  // namespace

slot_marrovex_Man::slot_marrovex_Man(const marrovex::Pilot& pilot)
    : pilot(pilot), body(make<Node>()), clip(clipOf(body, pilot.coming)) {
    touchable(false);
}

void slot_marrovex_Man::act(std::vector<Texture> pictures, bool loops) {
    // This drops a hover() still waiting from lowerLamp(), which would otherwise replace the new
    // pictures in mid-action.
    acting.renew();
    clip.frames(std::move(pictures));
    clip.loops(loops);
}

// Lets the pilot hover: the last pictures of his arrival are played forwards and backwards.
void slot_marrovex_Man::hover() {
    const std::vector<Texture> coming = picturesOf(pilot.coming);
    // With 10 pictures and hoverFrom 6, the beat is 9 8 7 6 7 8 9. If the clip has no picture
    // after hoverFrom, only its last one is used.
    const int last = int(coming.size()) - 1, first = std::clamp(last, 0, marrovex::hoverFrom);
    std::vector<Texture> beat;
    for (int i = last; i >= first; --i) beat.push_back(coming[std::size_t(i)]);
    for (int i = first + 1; i <= last; ++i) beat.push_back(coming[std::size_t(i)]);
    act(std::move(beat), true);
}

void slot_marrovex_Man::lowerLamp() {
    std::vector<Texture> back = picturesOf(pilot.shooting);
    std::ranges::reverse(back);
    // The length must be read before the pictures are moved away. 12 pictures at a rate of 24 take
    // 0.5 s.
    const double seconds = double(back.size()) / pilot.shooting.rate;
    act(std::move(back));
    acting.clock().after(seconds, [this] { hover(); });
}

void slot_marrovex_Man::fly(const Pose& to, double seconds, Done done) {
    body.scope().clock().tween(body, seconds,
                               {{Property::x, to.middle.x},
                                {Property::y, to.middle.y},
                                {Property::scaleX, to.size},
                                {Property::scaleY, to.size},
                                {Tilt::rotation, to.lean}},
                               {.done = std::move(done)});
}

void slot_marrovex_Man::playFlyDown(Done landed) {
    act(picturesOf(pilot.coming));
    body.at(enters.x, enters.y);
    body.scale(afar);
    body.rotation(dives);
    // The flight lasts as long as the arrival clip, so he starts to hover just as it ends.
    fly({home, near}, marrovex::comingFrames / pilot.coming.rate, [this, landed = std::move(landed)] {
        hover();
        landed();
    });
}

void slot_marrovex_Man::playFlyOut(Done gone) {
    act(picturesOf(pilot.leaving));
    fly({leaves, afar, climbs}, marrovex::leavingFrames / pilot.leaving.rate, std::move(gone));
}

void slot_marrovex_Man::playShoot(std::vector<Shot> shots, Done over) {
    if (shots.empty()) return over();
    act(picturesOf(pilot.shooting));
    // The first shot comes two pictures before the end of the raising clip.
    const double raised = (marrovex::shootingFrames - 2) / pilot.shooting.rate;
    // The body's place is the lamp's place minus the lamp's offset at this scale, 108 * 0.8 = 86.4
    // and 8 * 0.8 = 6.4, so that the lamp ends up exactly where the beams start.
    fly({{pilot.lamp.x - lampInHand.x * forward, pilot.lamp.y - lampInHand.y * forward}, forward}, raised);
    const std::size_t count = shots.size();
    // The shots are fired from the back of the list: three go as 2, 1, 0, one second apart. `over`
    // comes a second after the last shot's turn starts and doesn't wait for its hit.
    for (std::size_t i = 0; i < count; ++i)
        scope().clock().after(raised + double(i) * shotSeconds,
                              [this, shot = shots[count - 1 - i], last = i + 1 == count] { arm(shot, last); });
    scope().clock().after(raised + double(count) * shotSeconds, std::move(over));
}

void slot_marrovex_Man::arm(const Shot& shot, bool last) {
    const Point pivot{pilot.lamp.x, pilot.lamp.y};
    const double angle = std::atan2(shot.target.y - pivot.y, shot.target.x - pivot.x);
    // A pilot who aims moves his lamp 90 units from the pivot towards the target. For a target
    // straight to the right, that is pivot.x + 90.
    const Point from = pilot.aims ? Point{pivot.x + reach * std::cos(angle), pivot.y + reach * std::sin(angle)} : pivot;
    const auto shoot = [this, from, shot, last] { throwBeam(from, shot, last); };
    if (pilot.aims)
        return fly({{from.x - lampInHand.x * forward, from.y - lampInHand.y * forward}, forward}, aimSeconds, shoot);
    // The lamp was lowered after the shot before, so it jumps back to the raised picture.
    act(picturesOf(pilot.shooting));
    clip.frame(marrovex::shootingFrames - 1);
    shoot();
}

// Shoots a beam that grows to the target. If the pilot aims each shot, the beam then disappears at once. Otherwise its
// near end first moves to the target, too.
void slot_marrovex_Man::throwBeam(Point from, const Shot& shot, bool last) {
    playEffect(marrovex::shotSound);
    const double distance = std::hypot(shot.target.x - from.x, shot.target.y - from.y), seconds = distance / beamSpeed;
    const Picture& art = marrovex::beam;
    Image& beam = put(*this, art, {0, 0, 1, art.size.height});
    // With the pivot at the middle of the left edge, a growing width extends the beam away from
    // the lamp.
    beam.pivot(0, art.size.height / 2);
    beam.at(from.x, from.y);
    beam.rotation(Angle::radians(std::atan2(shot.target.y - from.y, shot.target.x - from.x)));
    scope().clock().tween(
        beam, seconds, {{Property::width, distance}},
        {.ease = linear, .done = [this, &beam, shot, seconds, last] {
             if (pilot.aims)
                 beam.dispose();
             else
                 scope().clock().tween(
                     beam, seconds, {{Property::width, 1}, {Property::x, shot.target.x}, {Property::y, shot.target.y}},
                     {.done = [&beam] { beam.dispose(); }});
             // A pilot who aims keeps his lamp up between shots.
             if (last || !pilot.aims) lowerLamp();
             if (last) fly({home, near}, aimSeconds);
             // The hit is reported when the beam arrives, even if it is still shrinking
             // afterwards.
             shot.hit();
         }});
}
