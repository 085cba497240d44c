#include "records/slots/games/slot_jastrevin.h"

#include "client/screens/slot/FiftyLineSlot.h"
#include "client/screens/slot/screenOf.h"

extern const SlotMaker slot_jastrevin = fiftyLineSlotOf<slots::jastrevin::features>;
