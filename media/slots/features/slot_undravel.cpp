/*
 * Gets the slot's rules and pictures from fiftyLineFeatures, given its own record.
 */
#include "records/slots/games/slot_undravel.h"

#include "media/slots/FiftyLines.h"

namespace art::features::slot_undravel {

SlotFeatures describe() { return fiftyLineFeatures(slots::undravel::features); }

}  // namespace art::features::slot_undravel
