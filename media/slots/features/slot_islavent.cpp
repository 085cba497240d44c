/*
 * Passes the game's features record to fiftyLineFeatures, which builds the description.
 */
#include "records/slots/games/slot_islavent.h"

#include "media/slots/FiftyLines.h"

namespace art::features::slot_islavent {

SlotFeatures describe() { return fiftyLineFeatures(slots::islavent::features); }

}  // namespace art::features::slot_islavent
