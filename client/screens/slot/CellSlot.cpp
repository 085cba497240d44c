/*
 * Stops the reels cell by cell and paces the steps after that with the times in `tally`.
 * `stopPlan` lists when each cell stops; later `showFirstPass` tallies the lines, and `showWins`
 * blinks them and chooses the pause before the game goes on. Each step hands `done` along, and the
 * game waits until it is called.
 */
#include "client/screens/slot/CellSlot.h"

#include "client/widget/slot/LineTally.h"

#include <algorithm>

CellSlot::Stops CellSlot::stopPlan(const slots::DrawResult& result) const {
    Stops plan;
    stopCells(plan, result, cells(), spec.reel.first, spec.reel.step);
    return plan;
}

std::vector<slots::Cell> CellSlot::cells() const {
    std::vector<slots::Cell> all;
    // The order of this list is the order of the stops: a whole column, then the next.
    for (int column = 1; column <= spec.grid.columns; ++column)
        for (int row = 1; row <= spec.grid.rows; ++row) all.push_back({column, row});
    return all;
}

void CellSlot::stopCells(Stops& plan, const slots::DrawResult& result, const std::vector<slots::Cell>& cells,
                         double first, double step) const {
    // Counts the scatters among the stops already planned, so that several calls can add to one
    // plan.
    auto scatters =
        int(std::ranges::count_if(plan, [&](const auto& stop) { return result.at(stop.cell()) == spec.scatterCode; }));
    for (const slots::Cell cell : cells) {
        // A held cell takes no stop and no time. With a first stop at 1 and a step of 0.2, the
        // cells before and after it stop at 1 and 1.2.
        if (playfield().reels.holds(cell)) continue;
        plan.push_back({.column = cell.column,
                        .result = result.column(cell.column).from(cell.row),
                        .due = first,
                        .scattersBefore = scatters,
                        .row = cell.row});
        // Added after the stop, so `scattersBefore` leaves out the cell's own scatter.
        scatters += result.at(cell) == spec.scatterCode;
        first += step;
    }
}

void CellSlot::showFirstPass(Done done) {
    tallyLines(playfield(), tally, [this, done = std::move(done)] {
        const bool settles = tally.settles > 0 && !round.shown->wins.empty();
        settles ? after(tally.settles, done) : done();
    });
}

void CellSlot::showWins(Done done) {
    Slot::showWins([this, done = std::move(done)] {
        blinkLines(playfield(), round.shown->wins, tally.blink);
        if (round.shown->wins.empty() || round.bonusOwed) return done();
        // Asked only after the wins have been shown, as phase and mode may have changed meanwhile.
        const bool goesOn = phase() == Phase::showingLines && mode() == Mode::automatic;
        // Wins that don't go to a total pause only in automatic play. Otherwise the pause depends
        // on whether free games are running.
        const double pauseSeconds = !round.winsGoToTotal ? goesOn ? tally.rest : 0
                                    : inFree()           ? tally.beforeCount
                                                         : tally.beforeFree;
        pauseSeconds > 0 ? after(pauseSeconds, done) : done();
    });
}

const slots::WinSound* CellSlot::winSound() const {
    // A won item gets no win sound from here.
    return round.shown->award.kind == slots::Award::item ? nullptr : Slot::winSound();
}

void CellSlot::closeFree(Done done) {
    Slot::closeFree([this, done = std::move(done)] { after(tally.afterFree, done); });
}
