#include "records/slots/games/slot_jorrelin.h"

#include "tour/slots/OwnSigns.h"

namespace slot_jorrelin_tour {

bool barNames(const Slot& slot, const Json& outcome) { return namesMystery(slot, slots::jorrelin::mystery, outcome); }

extern const OwnSigns signs{.fits = barNames};

}  // namespace slot_jorrelin_tour
