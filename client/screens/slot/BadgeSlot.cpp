/*
 * Reads a multiplier with each result and, once the base class has shown the wins of a free game,
 * marks won cells with it. `decodeOwn` stores the number that `showWins` and `addBadge` later read
 * from `round.shown`.
 */
#include "client/screens/slot/BadgeSlot.h"

#include "client/widget/slot/CellShow.h"
#include "client/widget/slot/parts.h"
#include "records/slots/MultiplierBadge.h"

bool BadgeSlot::decodeOwn(const Json& entry, slots::DrawResult& result) {
    result.multiplier = slots::countOf(field(entry, "bonusdata", "multiplier"));
    return true;
}

void BadgeSlot::showWins(Done done) {
    Slot::showWins([this, done = std::move(done)] {
        // A multiplier of 0 gets no badge. Either way `done` has to follow, or the game would not
        // go on.
        if (inFree() && round.shown->multiplier > 0)
            for (const Name code : codes)
                for (const slots::Cell cell : wonCells(playfield(), code)) addBadge(cell);
        done();
    });
}

void BadgeSlot::addBadge(slots::Cell cell) {
    auto& corner = playfield().frames.frameOf(cell)->make<Node>();
    putArt(corner, slots::multiplierBadge, {});
    shrinkToBox(put(corner, slots::multiplierOnBadge, numbered("x#", round.shown->multiplier)));
    constexpr double rim = 8;  // the width of the frame around the cell
    // Places the badge in the upper right corner, inside the frame on both sides.
    corner.at(spec.reel.cell.width - slots::multiplierBadge.width - rim, rim);
}
