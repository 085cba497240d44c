#include "records/slots/games/slot_gelvanor.h"

#include "media/slots/WildReels.h"

namespace art::features::slot_gelvanor {

SlotFeatures describe() { return onlyWildReels(slots::slot_gelvanor_wildReels); }

}  // namespace art::features::slot_gelvanor
