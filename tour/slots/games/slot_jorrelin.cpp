#include "records/slots/games/slot_jorrelin.h"

#include "tour/slots/GameChecks.h"

namespace slot_jorrelin_tour {

bool barNames(const Slot& slot, const Json& outcome) { return namesMystery(slot, slots::jorrelin::mystery, outcome); }

extern const GameChecks checks{.fits = barNames};

}  // namespace slot_jorrelin_tour
