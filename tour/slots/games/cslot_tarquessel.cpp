#include "tour/slots/GameChecks.h"

namespace cslot_tarquessel_tour {

extern const GameChecks checks{.prizeAlone = true};

}  // namespace cslot_tarquessel_tour
