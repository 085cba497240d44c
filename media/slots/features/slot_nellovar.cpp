/*
 * Passes the record's features to the shared fifty-line helper and returns its result.
 */
#include "records/slots/games/slot_nellovar.h"

#include "media/slots/FiftyLines.h"

namespace art::features::slot_nellovar {

SlotFeatures describe() { return fiftyLineFeatures(slots::nellovar::features); }

}  // namespace art::features::slot_nellovar
