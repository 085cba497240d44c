#include "records/slots/games/slot_jorrelin.h"

#include "tour/slots/GameChecks.h"

namespace slot_jorrelin_tour {

bool barShowsDrawnSymbols(const Slot& slot, const Json& outcome) {
    return namesMystery(slot, slots::jorrelin::mystery, outcome);
}

extern const GameChecks checks{.fits = barShowsDrawnSymbols};

}  // namespace slot_jorrelin_tour
