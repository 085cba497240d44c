/*
 * Makes the shared tall-wild screen with the wild reels from this game's record.
 */
#include "records/slots/games/slot_lissoma.h"

#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/TallWildSlot.h"

extern const SlotMaker slot_lissoma = slotOf<TallWildSlot<slots::lissoma::wildReels>>;
