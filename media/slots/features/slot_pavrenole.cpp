/*
 * Returns what the shared fifty-line helper makes of the record's features.
 */
#include "records/slots/games/slot_pavrenole.h"

#include "media/slots/FiftyLines.h"

namespace art::features::slot_pavrenole {

SlotFeatures describe() { return fiftyLineFeatures(slots::pavrenole::features); }

}  // namespace art::features::slot_pavrenole
