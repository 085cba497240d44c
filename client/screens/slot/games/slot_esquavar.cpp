#include "records/slots/games/slot_esquavar.h"

#include "client/screens/slot/FiftyLineSlot.h"
#include "client/screens/slot/screenOf.h"

extern const SlotMaker slot_esquavar = fiftyLineSlotOf<slots::esquavar::features>;
