/*
 * Walks through the cells of the shown wins and gives a tall wild to columns not covered yet; the
 * cue and the wait follow only if there was one.
 */
#include "client/widget/slot/reels/wonWildReels.h"

void showWonWildReels(const Playfield& field, Done done) {
    constexpr double seconds = 3.5;
    const slots::DrawResult& result = *field.round.shown;
    bool any = false;
    for (const slots::Win& win : result.wins)
        for (const auto [column, row] : win.cells) {
            // The wild may be in another row than the winning cell.
            if (field.frames.covers(column) || result.column(column).count(slots::wild, field.spec.grid.rows) == 0)
                continue;
            field.frames.showTall(column, field.round.inFree);
            any = true;
        }
    if (!any) return done();
    field.cues.cue(slots::Event::wildReel);
    field.round.clock.after(seconds, std::move(done));
}
