/*
 * Fills the shared fifty-line screen with this game's own recorded features.
 */
#include "records/slots/games/slot_norvessa.h"

#include "client/screens/slot/FiftyLineSlot.h"
#include "client/screens/slot/screenOf.h"

extern const SlotMaker slot_norvessa = fiftyLineSlotOf<slots::norvessa::features>;
