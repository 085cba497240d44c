#include "records/slots/games/slot_islavent.h"

#include "client/screens/slot/FiftyLineSlot.h"
#include "client/screens/slot/screenOf.h"

extern const SlotMaker slot_islavent = fiftyLineSlotOf<slots::islavent::features>;
