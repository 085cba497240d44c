/*
 * Passes this slot's record to fiftyLineFeatures, which builds the whole description.
 */
#include "records/slots/games/slot_esquavar.h"

#include "media/slots/FiftyLines.h"

namespace art::features::slot_esquavar {

SlotFeatures describe() { return fiftyLineFeatures(slots::esquavar::features); }

}  // namespace art::features::slot_esquavar
