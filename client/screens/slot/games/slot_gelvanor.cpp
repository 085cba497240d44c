#include "records/slots/games/slot_gelvanor.h"

#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/TallWildSlot.h"

extern const SlotMaker slot_gelvanor = slotOf<TallWildSlot<slots::gelvanor::wildReels>>;
