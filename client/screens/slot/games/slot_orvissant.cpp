/*
 * Uses the shared marking screen as it stands, adding nothing of its own.
 */
#include "client/screens/slot/MarkingSlot.h"

extern const SlotMaker slot_orvissant = slotOf<MarkingSlot>;
