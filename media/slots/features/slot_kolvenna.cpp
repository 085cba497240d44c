/*
 * Passes the game's features record to fiftyLineFeatures, which builds the description.
 */
#include "records/slots/games/slot_kolvenna.h"

#include "media/slots/FiftyLines.h"

namespace art::features::slot_kolvenna {

SlotFeatures describe() { return fiftyLineFeatures(slots::kolvenna::features); }

}  // namespace art::features::slot_kolvenna
