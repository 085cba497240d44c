/*
 * Passes the game's features record to fiftyLineFeatures, which builds the complete description.
 */
#include "records/slots/games/slot_jastrevin.h"

#include "media/slots/FiftyLines.h"

namespace art::features::slot_jastrevin {

SlotFeatures describe() { return fiftyLineFeatures(slots::jastrevin::features); }

}  // namespace art::features::slot_jastrevin
