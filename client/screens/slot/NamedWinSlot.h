// A slot in which the win that brought free games stays named while it is counted into their bar.
#pragma once

#include "client/screens/slot/Slot.h"

class NamedWinSlot : public Slot {
public:
    using Slot::Slot;

protected:
    void openFree(Done done) override {
        if (round.winsGoToTotal && !round.replayed()) playfield().wins.showFirst();
        Slot::openFree(std::move(done));
    }
};
