/*
 * Takes all its features from the wild reels in the game's record.
 */
#include "records/slots/games/slot_lissoma.h"

#include "media/slots/WildReels.h"

namespace art::features::slot_lissoma {

SlotFeatures describe() { return onlyWildReels(slots::lissoma::wildReels); }

}  // namespace art::features::slot_lissoma
