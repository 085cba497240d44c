// A slot whose bonus wins free games and no money. A bonus that is won within free games isn't played.
#pragma once

#include "client/screens/slot/StayingLineSlot.h"

class FreeGamesBonusSlot : public StayingLineSlot {
public:
    using StayingLineSlot::StayingLineSlot;

private:
    bool playsBonus() const override { return !inFree() && StayingLineSlot::playsBonus(); }
    void payBonus(Done done) override { round.winsGoToTotal ? done() : payFromWinField(0, std::move(done)); }
};
