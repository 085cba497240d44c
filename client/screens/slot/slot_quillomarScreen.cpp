/*
 * Covers the wild reels row by row before awarded free games: `intro` waits, then
 * `addQuillomarImg` schedules itself again until the last row.
 */
#include "client/screens/slot/slot_quillomarScreen.h"

namespace {

constexpr int rows = 3;
constexpr double firstRowSeconds = 2, rowSeconds = 0.5;

}  // namespace

void slot_quillomarScreen::intro(Done done) {
    if (inFree() || round.awarded == 0) return done();
    round.scope.motion().after(firstRowSeconds, [this, done = std::move(done)] { addQuillomarImg(1, done); });
}

// Rows count from 1, so row 3 is covered after 2 + 0.5 + 0.5 = 3 seconds, and `done` runs at once.
void slot_quillomarScreen::addQuillomarImg(int row, Done done) {
    for (const int column : spec.free.wildReels.front()) frames->cover({column, row});
    if (row == rows) return done();
    round.scope.motion().after(rowSeconds, [=, this] { addQuillomarImg(row + 1, done); });
}

// The lines that won the free games aren't shown one by one.
void slot_quillomarScreen::pass(Done done) {
    if (!inFree() && round.awarded > 0) return done();
    Slot::pass(std::move(done));
}
