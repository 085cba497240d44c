// A slot whose bonus brings free games and nothing else: it has no amount, and no free game starts it again.
#pragma once

#include "client/screens/slot/Slot.h"

class GamesOnlyBonusSlot : public Slot {
public:
    using Slot::Slot;

private:
    void awards(Done done) override {
        if (round.replayed()) round.bonusOwed = false;
        Slot::awards(std::move(done));
    }

    void payBonus(Done done) override { round.gathers ? done() : payFromWinField(0, std::move(done)); }

    void openFree(Done done) override {  // the win that is counted into their bar stays named
        if (round.gathers && !round.replayed()) playfield().wins.showFirst();
        Slot::openFree(std::move(done));
    }
};
