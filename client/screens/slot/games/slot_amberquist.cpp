#include "records/slots/games/slot_amberquist.h"

#include "client/screens/slot/MysterySlot.h"
#include "client/screens/slot/screenOf.h"

extern const SlotMaker slot_amberquist = slotOf<MysterySlot<slots::slot_amberquist_bonusGame>>;
