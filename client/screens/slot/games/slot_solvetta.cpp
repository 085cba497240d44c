#include "records/slots/games/slot_solvetta.h"

#include "client/screens/slot/RevealSlot.h"

extern const SlotMaker slot_solvetta = slotOf<RevealSlot<slots::solvetta::bonusGame>>;
