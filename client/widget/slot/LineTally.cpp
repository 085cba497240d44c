/*
 * Paces the show of wins with timers in the scope of `field.wins`. The closures that these timers
 * hold carry the progress: which win is next, the sum so far, lit or dark. `tallyLines` passes its
 * adding to `showEach` as `also`.
 */
#include "client/widget/slot/LineTally.h"

namespace {

constexpr double litAtFirst = 0.5;  // seconds for which the boxes are lit before they blink

}  // namespace

void tallyLines(const Playfield& field, const slots::TallySpec& spec, Done done) {
    const slots::DrawResult& result = *field.round.shown;
    const auto add = [field, &spec, &result, sum = Money{0}](const slots::Win& win) mutable {
        field.lines.showOnly(win.line);
        field.bar.win(sum += win.amount);
        if (spec.dims) field.reels.dimAllBut(win.cells);
        if (!spec.framesEach) return;
        field.frames.sweep();
        field.frames.show(win, result, field.round.inFree);
    };
    showEach(field, result.wins, spec.line, add, std::move(done));
}

void showEach(const Playfield& field, const std::vector<slots::Win>& wins, double seconds,
              std::function<void(const slots::Win&)> also, Done done) {
    if (wins.empty()) return done();
    auto next = [=, number = std::size_t{0}]() mutable {
        if (number == wins.size()) return done();
        const slots::Win& win = wins[number++];
        win.line > 0 ? field.cues.cue(slots::Event::lineLit, win.line) : field.cues.cue(slots::Event::scatterLit);
        also(win);
    };
    // Has to run before the timer copies `next`, so that the copy goes on with the second win and
    // the sum so far. Three wins show at 0, 1 and 2 times `seconds`; the timer's third call finds
    // none left and calls `done`.
    next();
    field.wins.scope().clock().after(seconds, next, int(wins.size()));
}

void blinkLines(const Playfield& field, const std::vector<slots::Win>& wins, double seconds) {
    if (wins.empty()) return;
    const auto light = [=](bool lit) {
        for (const slots::Win& win : wins) field.lines.lightBoxes(win.line, lit);
    };
    light(true);
    if (seconds == 0) return;
    // The repeating timer waits `seconds` before its first change, so that much is taken off here.
    // With 0.2 it starts at 0.3, and the boxes first go dark at 0.5.
    field.wins.scope().clock().after(litAtFirst - seconds, [field, seconds, light] {
        field.wins.scope().clock().after(
            seconds, [light, lit = true]() mutable { light(lit = !lit); }, 0);
    });
}
