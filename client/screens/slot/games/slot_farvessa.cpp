#include "records/slots/games/slot_farvessa.h"

#include "client/screens/slot/FiftyLineSlot.h"
#include "client/screens/slot/screenOf.h"

extern const SlotMaker slot_farvessa = fiftyLineSlotOf<slots::farvessa::features>;
