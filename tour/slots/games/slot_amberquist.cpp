#include "records/slots/games/slot_amberquist.h"

#include "tour/slots/GameChecks.h"

namespace slot_amberquist_tour {

bool barShowsDrawnSymbols(const Slot& slot, const Json& outcome) {
    return namesMystery(slot, slots::amberquist::mystery, outcome);
}

extern const GameChecks checks{.fits = barShowsDrawnSymbols};

}  // namespace slot_amberquist_tour
