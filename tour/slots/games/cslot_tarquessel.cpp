#include "tour/slots/OwnSigns.h"

namespace cslot_tarquessel_tour {

extern const OwnSigns signs{.prizeAlone = true};

}  // namespace cslot_tarquessel_tour
