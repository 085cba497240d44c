/*
 * Hands the record's features to the shared fifty-line helper and adds nothing else.
 */
#include "records/slots/games/slot_norvessa.h"

#include "media/slots/FiftyLines.h"

namespace art::features::slot_norvessa {

SlotFeatures describe() { return fiftyLineFeatures(slots::norvessa::features); }

}  // namespace art::features::slot_norvessa
