#include "client/screens/slot/MarkingSlot.h"

extern const SlotMaker slot_hollomere = slotOf<MarkingSlot>;
