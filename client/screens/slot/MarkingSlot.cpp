/*
 * Puts a picture on chosen cells of a free game just before its wins are shown. All pictures lie
 * in the node `marks`, which `furnish` creates, so clearing that node removes them together.
 */
#include "client/screens/slot/MarkingSlot.h"

#include "records/slots/selector.h"

// A scatter that belongs to two wins is listed twice.
std::vector<slots::Cell> MarkingSlot::cellsToMark(const slots::DrawResult& freeGame) const {
    std::vector<slots::Cell> cells;
    for (const slots::Win& win : freeGame.wins)
        std::ranges::copy_if(win.cells, std::back_inserter(cells),
                             [&](slots::Cell cell) { return freeGame.at(cell) == slots::scatter; });
    return cells;
}

void MarkingSlot::furnish() { marks = &add(std::make_unique<Node>(), &playfield().bar); }

void MarkingSlot::showWins(Done done) {
    // A paid spin gets an empty list, and so no marks.
    for (const slots::Cell cell : inFree() ? cellsToMark(*round.shown) : std::vector<slots::Cell>{}) {
        const Area place = playfield().reels.cell(cell);
        putArt(*marks, slots::extraMark, {place.x, place.y});
    }
    Slot::showWins(std::move(done));
}

void MarkingSlot::closeFree(Done done) {
    marks->clear();
    Slot::closeFree(std::move(done));
}
