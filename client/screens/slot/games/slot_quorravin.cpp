#include "records/slots/games/slot_quorravin.h"

#include "client/screens/slot/RevealSlot.h"

extern const SlotMaker slot_quorravin = slotOf<RevealSlot<slots::slot_quorravinBonus>>;
