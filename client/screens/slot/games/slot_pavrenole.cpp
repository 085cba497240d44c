#include "records/slots/games/slot_pavrenole.h"

#include "client/screens/slot/FiftyLineSlot.h"
#include "client/screens/slot/screenOf.h"

extern const SlotMaker slot_pavrenole = fiftyLineSlotOf<slots::slot_pavrenoleWilds>;
