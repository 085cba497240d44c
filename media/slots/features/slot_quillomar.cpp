#include "records/slots/games/slot_quillomar.h"

#include "media/slots/WildReels.h"

namespace art::features::slot_quillomar {

SlotFeatures describe() { return onlyWildReels(slots::slot_quillomar_wildReels); }

}  // namespace art::features::slot_quillomar
