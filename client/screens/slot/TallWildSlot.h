// A slot whose wild fills its whole column when a win includes a cell of this column. In free games wilds also cover
// the columns that `record` lists.
#pragma once

#include "client/screens/slot/Slot.h"
#include "client/widget/slot/reels/WildReels.h"
#include "client/widget/slot/reels/wonWildReels.h"

template <const slots::WildReelsSpec& record>
class TallWildSlot : public Slot {
public:
    using Slot::Slot;

private:
    void furnish() override { wildReels.emplace(playfield(), record); }
    void freeGameStarts() override { wildReels->gameStarts(); }
    void beforeWins(Done done) override { showWonWildReels(playfield(), std::move(done)); }

    std::optional<WildReels> wildReels;
};
