/*
 * Makes the shared fifty-line screen with the features from this game's record.
 */
#include "records/slots/games/slot_nellovar.h"

#include "client/screens/slot/FiftyLineSlot.h"
#include "client/screens/slot/screenOf.h"

extern const SlotMaker slot_nellovar = fiftyLineSlotOf<slots::nellovar::features>;
