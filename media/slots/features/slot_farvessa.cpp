/*
 * Has fiftyLineFeatures build the whole description from this slot's own record.
 */
#include "records/slots/games/slot_farvessa.h"

#include "media/slots/FiftyLines.h"

namespace art::features::slot_farvessa {

SlotFeatures describe() { return fiftyLineFeatures(slots::farvessa::features); }

}  // namespace art::features::slot_farvessa
