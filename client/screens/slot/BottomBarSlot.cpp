/*
 * Times the step between a result and the display of its won lines, and offers derived slots
 * questions about the shown result. `decodeOwn` reduces the list of picks to a yes or no in `own`,
 * which `carriesPicks` reads back as a `bool`.
 */
#include "client/screens/slot/BottomBarSlot.h"

#include "records/slots/payTable.h"

#include <algorithm>

bool BottomBarSlot::decodeOwn(const Json& entry, slots::DrawResult& result) {
    const Json& picks = field(entry, "bonusdata", "display_pick");
    // Null, false, 0 and an empty text mean that there are no picks, while an empty list still
    // counts as picks.
    result.own = !picks.is_null() && picks != false && picks != 0 && picks != "";
    return true;
}

bool BottomBarSlot::carriesPicks() const { return round.shown->own.as<bool>(); }

bool BottomBarSlot::lingers() const { return inFree() && !round.shown->bonus.empty(); }

// Goes by the symbol that lies on a won cell, so a wild that completes another symbol's line has
// won, too.
bool BottomBarSlot::won(Name code) const {
    return std::ranges::any_of(round.shown->wins, [&](const slots::Win& win) {
        return std::ranges::any_of(win.cells, [&](slots::Cell cell) { return round.shown->at(cell) == code; });
    });
}

void BottomBarSlot::frameWilds() {
    // The slot's symbols have to include `slots::wild`, as the result of the search is used
    // directly. Cells count from 1.
    const slots::Symbol& wild = *std::ranges::find(spec.symbols, slots::wild, &slots::Symbol::code);
    for (int column = 1; column <= spec.grid.columns; ++column)
        for (int row = 1; row <= spec.grid.rows; ++row)
            if (round.shown->at({column, row}) == wild.code) playfield().frames.replace({column, row}, wild);
}

void BottomBarSlot::showFirstPass(Done done) {
    const auto wildWon = [this](const slots::Symbol& symbol) { return slots::isWild(symbol.code) && won(symbol.code); };
    // With the default pauses, a free game that has a bonus but no won line waits 3 seconds, and a
    // win with a wild waits 0.5. Other results go on at once.
    const double seconds = round.shown->wins.empty()                    ? (lingers() ? pauses.withoutLine : 0)
                           : std::ranges::any_of(spec.symbols, wildWon) ? pauses.afterWild
                                                                        : 0;
    if (seconds == 0) return Slot::showFirstPass(std::move(done));
    after(seconds, [this, done = std::move(done)] { Slot::showFirstPass(done); });
}

void BottomBarSlot::closeFree(Done done) { closeFreeWith(round.draw.bonusAmount, std::move(done)); }
