#include "records/slots/games/slot_kolvenna.h"

#include "client/screens/slot/FiftyLineSlot.h"
#include "client/screens/slot/screenOf.h"

extern const SlotMaker slot_kolvenna = fiftyLineSlotOf<slots::kolvenna::features>;
