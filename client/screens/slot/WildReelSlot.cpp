/*
 * Before the wins are shown, gives a tall frame to each column that has both a won cell and a wild
 * in view; if there is none, the wins follow at once.
 */
#include "client/screens/slot/WildReelSlot.h"

namespace {

constexpr double wildSeconds = 3.5;

bool showsWild(const slots::Column& column) {
    return column.at(1) == slots::wild || column.at(2) == slots::wild || column.at(3) == slots::wild;
}

}  // namespace

void WildReelSlot::beforeWins(Done done) {
    bool any = false;
    for (const slots::Win& win : round.shown->wins)
        for (const slots::Cell cell : win.cells) {
            // The won cell needn't be the wild itself: a wild in any of rows 1 to 3 of its column
            // is enough.
            if (frames->covers(cell.column) || !showsWild(round.shown->window[std::size_t(cell.column - 1)])) continue;
            frames->showTall(cell.column, inFree());
            any = true;
        }
    if (!any) return done();
    cue(slots::Event::wildReel);
    round.scope.motion().after(wildSeconds, std::move(done));
}
