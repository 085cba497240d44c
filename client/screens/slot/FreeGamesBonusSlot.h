// A slot whose bonus wins free games and no money. A bonus that is won within free games isn't played.
#pragma once

#include "client/screens/slot/StayingLineSlot.h"

class FreeGamesBonusSlot : public StayingLineSlot {
public:
    using StayingLineSlot::StayingLineSlot;

private:
    void showAwards(Done done) override {
        if (round.showsFollowUp()) round.bonusOwed = false;
        Slot::showAwards(std::move(done));
    }

    void payBonus(Done done) override { round.winsGoToTotal ? done() : payFromWinField(0, std::move(done)); }
};
