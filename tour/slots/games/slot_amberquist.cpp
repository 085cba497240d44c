#include "records/slots/games/slot_amberquist.h"

#include "tour/slots/OwnSigns.h"

namespace slot_amberquist_tour {

bool barNames(const Slot& slot, const Json& outcome) { return namesMystery(slot, slots::amberquist::mystery, outcome); }

extern const OwnSigns signs{.fits = barNames};

}  // namespace slot_amberquist_tour
