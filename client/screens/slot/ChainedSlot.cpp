/*
 * Closes the free games in timed steps, and shows won lines one at a time in a paced slot. There
 * `showFirstPass` copies the wins and starts `showLine`, which schedules its own next turn on the
 * clock of the wins. The turn number keeps growing, so `passed` is called just once, after each
 * line has had its turn, while the lines go on repeating behind the steps that follow.
 */
#include "client/screens/slot/ChainedSlot.h"

#include "client/assets.h"

void ChainedSlot::fillTotal(Done done) { freeGames->fillTotalBy(slots::intoFreeBar, std::move(done)); }

// The jackpot fades in while the bar leaves, both within `leavesIn` seconds; `barGone` runs only
// after that.
void ChainedSlot::closeFree(Done done) {
    Slot::closeFree([this, done = std::move(done)] {
        const double seconds = spec.free.bar.leavesIn;
        jackpotHandlerClass->fadeIn(seconds);
        barLeaves();
        after(seconds, [this, done] {
            barGone();
            after(0.5, done);
        });
    });
}

void ChainedSlot::hideLines() {
    playfield().wins.halt();
    playfield().lines.clear();
}

void PacedSlot::showAwards(Done done) {
    if (round.shown->award.kind == slots::Award::item) assets.soundManager.stopAllBgMusic();
    Slot::showAwards(std::move(done));
}

void PacedSlot::handOver() {
    after(winSeconds(), [this] { Slot::handOver(); });
}

void PacedSlot::barGone() {
    assets.soundManager.stopAllBgMusic();
    playBaseMusic();
}

void PacedSlot::showFirstPass(Done done) {
    if (round.shown->wins.empty()) return done();
    winsToShow = round.shown->wins;
    playfield().wins.scope().clock().after(winSeconds() + pace.first,
                                           [this, done = std::move(done)] { showLine(0, done); });
}

void PacedSlot::showLine(std::size_t turn, Done passed) {
    const Playfield& field = playfield();
    // During a pause the same turn is tried again later, so no line is skipped.
    if (const double wait = field.wins.pauseLeft(); wait > 0) {
        field.wins.scope().clock().after(wait, [this, turn, passed] { showLine(turn, passed); });
        return;
    }
    if (turn == winsToShow.size()) {
        // `passed` may close the scope of the wins, so its lifeline is taken beforehand and
        // checked before another line is shown.
        const auto life = field.wins.scope().lifeline();
        passed();
        if (!life->open) return;
    }
    // With three wins, turn 4 shows the win at index 1 again.
    const slots::Win& win = winsToShow[turn % winsToShow.size()];
    field.wins.showOnly(win);
    for (int line = 1; line <= spec.lines.count; ++line) field.lines.showWon(line, line == win.line);
    if (win.amount == 0) field.wins.halt();  // hides the box with the line's number and amount
    lineShown(turn);
    field.wins.scope().clock().after(turn < winsToShow.size() ? pace.first : pace.later,
                                     [this, turn, passed] { showLine(turn + 1, passed); });
}

void PacedSlot::lineShown(std::size_t turn) {
    if (turn < winsToShow.size() && !round.inFree) cues.cue(slots::Event::lineOver);
}
