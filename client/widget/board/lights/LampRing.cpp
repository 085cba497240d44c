/*
 * Draws the lamps and turns the events of a `LampRun` into light, sound and signals. A timer asks
 * the run for its next events on each tick. Lamps marked as won keep their light while the others
 * are darkened and relit around them. `start` puts them all out again, whereas `resume` leaves the
 * winners lit.
 */
#include "client/widget/board/lights/LampRing.h"

#include "client/widget/board/parts.h"

namespace boards {

namespace {
constexpr int glowingTrail = 4;
constexpr double darkest = 0.82;  // a lamp without light still shows its colour
}  // namespace

// All glows lie beneath all pictures, so that no glow covers a neighbouring lamp.
LampRing::LampRing(const LightSpec& spec, const std::vector<std::string>& symbols)
    : spec(spec), run(spec.run, int(spec.lamps.size())), ticking(scope(), everyTick, 0, [this] { tick(); }) {
    const int glow = int(spec.lampSize * glowSize);
    Node &below = make<Node>(), &between = make<Node>(), &above = make<Node>();
    // `symbols` must hold an entry for each lamp, in the same order.
    for (std::size_t i = 0; i < spec.lamps.size(); ++i) {
        const auto [at, turn] = spec.lamps[i];
        lamps.push_back({symbols[i], &putChipEdge(between, at, spec.lampSize),
                         &putCentred(between, {lampPicture, spec.lampSize, spec.lampSize}, at, symbols[i]),
                         &putCentred(below, {lampGlow, glow, glow}, at),
                         &putCentred(above, {lampWon, glow, glow}, at, 12, scope().clock())});
        lamps.back().chipEdge->visible(false);
        lamps.back().picture->rotation(Angle::degrees(turn));
    }
    dim();
}

void LampRing::shine(Lamp& lamp, double level, bool glowing) {
    // Squaring makes the light fall off faster. Level 0.5 gives 0.82 + 0.18 * 0.25 = 0.865, a grey
    // of 220 in all three channels.
    lamp.picture->colour(Colour(255 * (darkest + (1 - darkest) * level * level)) * 0x010101);
    lamp.glow->visible(glowing && level > 0);
    lamp.glow->alpha(level * level);
    lamp.sparkle->visible(lamp.won);
}

void LampRing::dim() {
    for (Lamp& lamp : lamps)
        if (!lamp.won) shine(lamp, spec.run.unlit, false);
}

void LampRing::markWon(int lamp) {
    lamps[std::size_t(lamp)].won = true;
    shine(lamps[std::size_t(lamp)], 1, true);
}

void LampRing::showWon(const std::vector<int>& winners) {
    if (winners.empty()) return;
    for (const int lamp : winners) markWon(lamp);
    run.startFrom(winners.back());
    moved(spec.lamps[std::size_t(winners.back())].at);
}

void LampRing::start(const Bets& bets) {
    for (Lamp& lamp : lamps) {
        lamp.won = false;
        lamp.chipEdge->visible(bets.contains(lamp.symbol));
    }
    run.start();
    ticking.start();
}

void LampRing::resume() {
    run.resume();
    ticking.start();
}

// `target` is kept here too, because `tick` needs it when the run reports its stop.
void LampRing::stopOn(int lamp, LampRun::Stop how, Done done) {
    run.aim(target = lamp, how);
    stopped = std::move(done);
}

void LampRing::halt() {
    ticking.stop();
    dim();
}

void LampRing::tick() {
    const LampRun::Events events = run.tick();
    if (events.light) show(*events.light);
    if (events.slowing) playEffect("light_spin");
    if (events.lapsDone) lapsDone();
    if (!events.stopped) return;
    // Darkens the trail before the winner is lit. After a sudden stop the last lamp shown is the
    // one before the target, so the new place has to be sent as well.
    halt();
    markWon(target);
    moved(spec.lamps[std::size_t(target)].at);
    // Empties `stopped` before calling it, since the callback may set the next one through
    // `stopOn`.
    std::exchange(stopped, {})();
}

void LampRing::show(const LampRun::Light& light) {
    dim();
    const int count = int(lamps.size());
    for (int behind = 0; behind <= light.trail; ++behind) {
        // Adding `count` keeps the index from going negative: with 24 lamps, 5 behind lamp 2 is
        // lamp 21.
        Lamp& lamp = lamps[std::size_t((light.head - behind + count) % count)];
        if (!lamp.won) shine(lamp, 1 - spec.run.fallOff * behind, light.flaring || behind <= glowingTrail);
    }
    moved(spec.lamps[std::size_t(light.head)].at);
}

// Lists the lamps by their place in the ring, not in the order in which they won.
std::vector<int> LampRing::won() const {
    std::vector<int> all;
    for (std::size_t i = 0; i < lamps.size(); ++i)
        if (lamps[i].won) all.push_back(int(i));
    return all;
}

}  // namespace boards
