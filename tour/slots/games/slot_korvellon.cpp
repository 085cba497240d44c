#include "records/slots/games/slot_korvellon.h"

#include "tour/slots/GameChecks.h"

namespace slot_korvellon_tour {

bool barShowsDrawnSymbols(const Slot& slot, const Json& outcome) {
    return namesMystery(slot, slots::korvellon::mystery, outcome);
}

extern const GameChecks checks{.fits = barShowsDrawnSymbols};

}  // namespace slot_korvellon_tour
