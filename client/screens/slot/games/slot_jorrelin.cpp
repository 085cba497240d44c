#include "records/slots/games/slot_jorrelin.h"

#include "client/screens/slot/MysterySlot.h"
#include "client/screens/slot/screenOf.h"

extern const SlotMaker slot_jorrelin = slotOf<MysterySlot<slots::slot_jorrelin_bonusGame>>;
