#include "records/slots/games/slot_rasventh.h"

#include "client/screens/slot/FiftyLineSlot.h"
#include "client/screens/slot/screenOf.h"

extern const SlotMaker slot_rasventh = fiftyLineSlotOf<slots::rasventh::features>;
