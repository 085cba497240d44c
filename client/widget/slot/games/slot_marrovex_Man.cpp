#include "client/widget/slot/games/slot_marrovex_Man.h"

#include "client/widget/slot/SlotCues.h"

#include <cmath>

namespace {

constexpr double pilotSeconds = 19 / 9.;  // down, and out again
constexpr double aimSeconds = 0.5, shotSeconds = 1;
constexpr double beamSpeed = 700 / 0.2;  // units a second
constexpr double reach = 90;             // of his arm, if he aims

constexpr Spot enters{520, -160}, home{66, 258}, leaves{-200, 30};  // his middle
constexpr double afar = 1.5, near = 0.62, forward = 0.8;            // his size
constexpr Point lampInHand{108, 8};                                 // from his middle, at full size

Clip& clipOf(Node& body, const ClipArt& clip) {
    const auto [width, height] = clip.size;
    return put(body, clip, {-width / 2, -height / 2, width, height}, body.scope().motion());
}

}  // namespace

slot_marrovex_Man::slot_marrovex_Man(const slots::marrovex::Pilot& pilot)
    : pilot(pilot), body(make<Node>()), wings(clipOf(body, pilot.flight)), lamp(clipOf(body, pilot.shooting)) {
    touchable(false);
    lamp.loops(false);
    hover();
}

void slot_marrovex_Man::hover() {
    wings.visible(true);
    lamp.visible(false);
}

void slot_marrovex_Man::fly(Spot to, double size, double seconds, Done done) {
    body.scope().motion().tween(
        body, seconds, {{Property::x, to.x}, {Property::y, to.y}, {Property::scaleX, size}, {Property::scaleY, size}},
        {.done = std::move(done)});
}

void slot_marrovex_Man::playFlyDown(Done landed) {
    body.at(enters.x, enters.y);
    body.scale(afar);
    fly(home, near, pilotSeconds, std::move(landed));
}

void slot_marrovex_Man::playFlyOut(Done gone) {
    hover();
    fly(leaves, afar, pilotSeconds, std::move(gone));
}

void slot_marrovex_Man::playShoot(std::vector<Shot> shots, Done over) {
    if (shots.empty()) return over();
    wings.visible(false);
    lamp.visible(true);
    lamp.frame(0);
    lamp.play();
    const double raised = (slots::marrovex::shootingFrames - 2) / pilot.shooting.rate;
    fly({pilot.lamp.x - lampInHand.x * forward, pilot.lamp.y - lampInHand.y * forward}, forward, raised);
    const std::size_t count = shots.size();
    for (std::size_t i = 0; i < count; ++i)
        scope().motion().after(raised + double(i) * shotSeconds,
                               [this, shot = shots[count - 1 - i], last = i + 1 == count] { arm(shot, last); });
    scope().motion().after(raised + double(count) * shotSeconds, std::move(over));
}

void slot_marrovex_Man::arm(const Shot& shot, bool last) {
    const Point pivot{pilot.lamp.x, pilot.lamp.y};
    const double angle = std::atan2(shot.target.y - pivot.y, shot.target.x - pivot.x);
    const Point from = pilot.aims ? Point{pivot.x + reach * std::cos(angle), pivot.y + reach * std::sin(angle)} : pivot;
    const auto shoot = [this, from, shot, last] {
        throwBeam(from, shot);
        if (last || !pilot.aims) hover();
        if (last) fly(home, near, aimSeconds);
    };
    if (!pilot.aims) return shoot();
    fly({from.x - lampInHand.x * forward, from.y - lampInHand.y * forward}, forward, aimSeconds, shoot);
}

// It grows to the target; then its origin follows.
void slot_marrovex_Man::throwBeam(Point from, const Shot& shot) {
    playEffect(slots::marrovex::shotSound);
    const double distance = std::hypot(shot.target.x - from.x, shot.target.y - from.y), seconds = distance / beamSpeed;
    const Picture& art = slots::marrovex::beam;
    Image& beam = put(*this, art, {0, 0, 1, art.size.height});
    beam.pivot(0, art.size.height / 2);
    beam.at(from.x, from.y);
    beam.rotation(Angle::radians(std::atan2(shot.target.y - from.y, shot.target.x - from.x)));
    scope().motion().tween(
        beam, seconds, {{Property::width, distance}},
        {.ease = linear, .done = [this, &beam, shot, seconds] {
             if (pilot.aims)
                 beam.dispose();
             else
                 scope().motion().tween(
                     beam, seconds, {{Property::width, 1}, {Property::x, shot.target.x}, {Property::y, shot.target.y}},
                     {.done = [&beam] { beam.dispose(); }});
             shot.hit();
         }});
}
