/*
 * Passes this slot's feature record to the shared builder for fifty-line slots.
 */
#include "records/slots/games/slot_rasventh.h"

#include "media/slots/FiftyLines.h"

namespace art::features::slot_rasventh {

SlotFeatures describe() { return fiftyLineFeatures(slots::rasventh::features); }

}  // namespace art::features::slot_rasventh
