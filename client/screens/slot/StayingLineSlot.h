// A slot that goes on showing the first won line while the win that brought free games is counted into their bar.
#pragma once

#include "client/screens/slot/Slot.h"

class StayingLineSlot : public Slot {
public:
    using Slot::Slot;

protected:
    void openFree(Done done) override {
        playfield().wins.showFirst();
        Slot::openFree(std::move(done));
    }
};
