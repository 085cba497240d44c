/*
 * Passes the game's wildReels record to onlyWildReels, which supplies the whole description.
 */
#include "records/slots/games/slot_gelvanor.h"

#include "media/slots/WildReels.h"

namespace art::features::slot_gelvanor {

SlotFeatures describe() { return onlyWildReels(slots::gelvanor::wildReels); }

}  // namespace art::features::slot_gelvanor
