#include "records/slots/games/slot_nellovar.h"

#include "media/slots/FiftyLines.h"

namespace art::features::slot_nellovar {

SlotFeatures describe() { return fiftyLineFeatures(slots::nellovar::wilds); }

}  // namespace art::features::slot_nellovar
