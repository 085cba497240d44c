/*
 * Moves a plate with pieces and a cover, both children of `widget`, along a timetable that each
 * phase sets up on the clock in advance. beginRound() brings the plate, lowers the cover, shakes
 * both and takes them away. reveal() lays out the drawn pieces first, brings plate and cover back
 * together, lifts the cover and lets the calls follow one another. The constants must fit
 * together, since nothing waits for a movement to end: a move takes 1.2 seconds, and the next step
 * comes after 1.6.
 */
#include "client/widget/casino/dice/Shaker.h"

#include "client/widget/casino/dice/pieces.h"
#include "client/widget/casino/OnlookerFigure.h"
#include "client/widget/casino/sounds.h"
#include "engine/motion/Random.h"

#include <cmath>
#include <numbers>

namespace tables {

namespace {

constexpr double moveSeconds = 1.2, nextMoveAfter = 1.6, shakingSeconds = 2.5, goneAfter = 1.5;
constexpr double liftSeconds = 3.2, callsAfter = 3.5, sizeGap = 0.5;
constexpr double jolt = 30, joltSeconds = 0.1, mostAside = 20;

void moveTo(Clock& clock, Node& node, Spot to, double scale) {
    clock.tween(node, moveSeconds,
                {{Property::x, to.x}, {Property::y, to.y}, {Property::scaleX, scale}, {Property::scaleY, scale}});
}

// Lets the node tilt from side to side and hop, less each time, until it lies as before.
void rock(Node& node, int times, double seconds, double tilt, double hop, double delay = 0) {
    Clock& clock = node.scope().clock();
    // The height and the rotation at the time of the call are the ones to which all movements
    // return, so the node must be at rest when this is called.
    const double rest = node.y();
    // The negative factor changes the side each time: a tilt of 0.6 is followed by -0.432 and then
    // 0.311, while a hop of 22 is followed by 12.1.
    for (int i = 0; i < times; ++i, delay += seconds, tilt *= -0.72, hop *= 0.55) {
        const TweenOptions thereAndBack{.delay = delay, .ease = sineOut, .repeat = 1, .back = true};
        // A little shorter, so that it ends before the next movement begins.
        const double half = seconds / 2 - 1. / ticksPerSecond;
        clock.tween(node, half, {{Tilt::rotation, node.rotation() + Angle::radians(tilt)}}, thereAndBack);
        if (hop > 0) clock.tween(node, half, {{Property::y, rest - hop}}, thereAndBack);
    }
}

}  // namespace

std::vector<Call> callsOf(const ShakerSpec& spec, const DrawResult& drawn) {
    std::vector<Call> calls;
    if (spec.calls == ShakerSpec::twoWinners) {
        for (const std::string& area : drawn.winners)
            if (calls.size() < 2) calls.push_back({area, spec.callGap});
        return calls;
    }
    std::int64_t total = 0;
    for (const std::string& face : std::get<Throw>(drawn.result).faces) {
        calls.push_back({std::string(faceCall) + face, spec.callGap});
        total += numberOf(face);
    }
    // Faces 3, 4 and 4 add up to 11, so "endSound_big" follows the three faces. A triple gets no
    // call for its size.
    if (spec.calls == ShakerSpec::facesAndSize && !drawn.wins("any_triple"))
        calls.push_back({total <= 10 ? "endSound_small" : "endSound_big", sizeGap});
    return calls;
}

Shaker::Shaker(const ShakerSpec& spec, const DiceSpec& dice, ShowPlace place)
    : spec(spec),
      widget(place.front.make<Node>()),
      bottom(widget.make<Node>()),
      top(widget.make<Node>()),
      clock(widget.scope().clock()) {
    if (spec.host) host = &place.marks.make<OnlookerFigure>(*spec.host);
    putByMiddle(bottom, spec.plate, {});
    bottom.at(spec.rest.plate.x, spec.rest.plate.y);
    putByMiddle(top, spec.cover, {});
    top.at(spec.coverAtFirst.x, spec.coverAtFirst.y);
    for (Node* part : {&bottom, &top}) part->scale(spec.rest.scale);
    // The pieces belong to the plate and so move and grow with it. Their positions count from the
    // middle of the ring.
    pieces = &bottom.make<Node>();
    pieces->at(spec.ring.x, spec.ring.y);
    for (int i = 0; i < dice.pieces; ++i)
        putPiece(spec.alikeAtFirst ? 1 : i + 1, spec.firstFace, spec.firstAngle + 360. * i / dice.pieces);
}

// Adds a piece to the plate. Pieces in front are drawn over those behind.
void Shaker::putPiece(int number, Name face, double degrees) {
    const double angle = degrees * std::numbers::pi / 180;
    const std::string key = pictureOf(spec, number, face);
    const Node& piece = putByMiddle(*pieces, {key, spec.piece.width, spec.piece.height},
                                    {spec.radius * std::cos(angle), spec.radius * std::sin(angle)});
    // Collects the nearer pieces before it raises them, because raise() may change the order of
    // the children during the loop.
    std::vector<Node*> nearer;
    for (const auto& other : pieces->children())
        if (other->y() > piece.y()) nearer.push_back(other.get());
    for (Node* other : nearer) other->raise();
}

void Shaker::movePlate(const ShakerSpec::Pose& pose) { moveTo(clock, bottom, pose.plate, pose.scale); }
void Shaker::moveCover(const ShakerSpec::Pose& pose) { moveTo(clock, top, {pose.plate.x, pose.cover}, pose.scale); }

// ---- the shake

void Shaker::beginRound(Done done) {
    if (host) host->showMood(Onlooker::calm);
    // The shaking begins after 3.2 seconds, plate and cover leave after 5.7, and the round goes on
    // after 7.2.
    constexpr double shakesAt = 2 * nextMoveAfter, leavesAt = shakesAt + shakingSeconds;
    movePlate(spec.inUse);
    clock.after(nextMoveAfter, [this] { lowerCover(); });
    for (const double shake : spec.shakes) clock.after(shakesAt + shake, [this] { shakeOnce(); });
    clock.after(shakesAt, [this] { rock(top, 8, 0.15, 0.045, 0); });
    clock.after(leavesAt, [this] {
        movePlate(spec.rest);
        moveCover(spec.rest);
    });
    clock.after(leavesAt + goneAfter, std::move(done));
}

void Shaker::lowerCover() {
    // The cover may be anywhere after the last round, so it jumps above the plate and takes its
    // scale before it comes down.
    top.at(spec.inUse.plate.x, spec.coverDropsFrom);
    top.scale(spec.inUse.scale);
    moveCover(spec.inUse);
}

// Shakes once. Each shake starts and ends at the same fixed height; otherwise, overlapping shakes would move the shaker
// away.
void Shaker::shakeOnce() {
    // Moves `widget` and not its parts, so that a shake doesn't disturb the tweens of plate and
    // cover.
    clock.tween(widget, joltSeconds, {{Property::y, -jolt}}, {.ease = expoInOut});
    clock.tween(widget, joltSeconds, {{Property::y, 0}}, {.delay = joltSeconds, .ease = expoInOut});
    playSound(numbered("shake_0#", 1 + randomBelow(shakeSounds)));
}

// ---- the reveal

void Shaker::follow(StepAct act, const DrawResult& drawn) {
    // The host reacts only when the winners are shown, and only if something was staked. Otherwise
    // the mood stays as it was.
    if (!host || act != StepAct::showWinners || drawn.staked.empty()) return;
    host->showMood(drawn.kind & won ? Onlooker::glad : Onlooker::sorry);
}

void Shaker::reveal(const DrawResult& drawn, Done done) {
    // Must come before the cover is lifted, since it replaces the pieces on the plate.
    arrangePieces(std::get<Throw>(drawn.result));
    movePlate(spec.inUse);
    moveCover(spec.inUse);
    clock.after(nextMoveAfter, [this] { openCover(); });
    clock.after(nextMoveAfter + callsAfter,
                [this, calls = callsOf(spec, drawn), done = std::move(done)] { callResult(calls, done); });
}

void Shaker::arrangePieces(const Throw& thrown) {
    pieces->clear();
    const double base = randomBelow(spec.baseAngles), apart = 360. / double(thrown.faces.size());
    for (std::size_t i = 0; i < thrown.faces.size(); ++i) {
        const int number = int(i) + 1;
        // With three pieces and a base of 10, the second lies at 250 degrees, give or take 20.
        // Neighbours thus stay at least 80 degrees apart. An angle that comes with the throw takes
        // precedence.
        const double byChance = base + apart * number + (2 * randomUnit() - 1) * mostAside;
        putPiece(number, thrown.faces[i], i < thrown.angles.size() ? thrown.angles[i] : byChance);
    }
}

// Lifts the cover. Its rim knocks against the pieces, which tumble and fall back onto the same faces.
void Shaker::openCover() {
    clock.tween(top, liftSeconds, {{Property::y, spec.coverLifted}});
    constexpr double inSightAfter = 0.25;
    clock.after(inSightAfter, [] { playSound("tumble"); });
    for (const auto& piece : pieces->children())
        rock(*piece, 5, 0.24, randomBelow(2) ? 0.6 : -0.6, 22, inSightAfter + 0.15 * randomUnit());
}

void Shaker::callResult(const std::vector<Call>& calls, Done done) {
    double at = 0;
    for (const auto& [sound, gap] : calls) {
        clock.after(at, [sound] { playSound(sound); });
        // Two calls of 1 second with gaps of 0.5 start at 0 and 1.5; the plate moves at 3, and
        // `done` follows at 4.5. Without calls, the plate moves at once.
        at += secondsOf(sound) + gap;
    }
    clock.after(at, [this] { movePlate(spec.settling.value_or(spec.rest)); });
    clock.after(at + goneAfter, std::move(done));
}

}  // namespace tables
