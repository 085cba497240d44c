#include "records/slots/games/slot_korvellon.h"

#include "client/screens/slot/MysterySlot.h"
#include "client/screens/slot/screenOf.h"

extern const SlotMaker slot_korvellon = slotOf<MysterySlot<slots::korvellon::mystery>>;
