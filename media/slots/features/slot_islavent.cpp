#include "records/slots/games/slot_islavent.h"

#include "media/slots/FiftyLines.h"

namespace art::features::slot_islavent {

SlotFeatures describe() { return fiftyLineFeatures(slots::islavent::wilds); }

}  // namespace art::features::slot_islavent
