/*
 * Returns the shared wild-reel features, made from the record's wild reels.
 */
#include "records/slots/games/slot_quillomar.h"

#include "media/slots/WildReels.h"

namespace art::features::slot_quillomar {

SlotFeatures describe() { return onlyWildReels(slots::quillomar::wildReels); }

}  // namespace art::features::slot_quillomar
