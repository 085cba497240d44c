// A slot whose wild fills its column: where it has won, and in the columns that each free game covers.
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
