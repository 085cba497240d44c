#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/WildReelSlot.h"

extern const SlotMaker slot_lissoma = slotOf<WildReelSlot>;
