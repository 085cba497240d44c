#include "records/slots/games/slot_norvessa.h"

#include "media/slots/FiftyLines.h"

namespace art::features::slot_norvessa {

SlotFeatures describe() { return fiftyLineFeatures(slots::slot_norvessaWilds); }

}  // namespace art::features::slot_norvessa
