// A won wild fills its whole reel before the wins are shown.
#pragma once

#include "client/screens/slot/Slot.h"

class WildReelSlot : public Slot {
public:
    using Slot::Slot;

protected:
    void beforeWins(Done) override;
};
