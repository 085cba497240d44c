#include "tour/slots/OwnSigns.h"

namespace slot_ulvarine_tour {

extern const OwnSigns signs{.prizesApart = true};

}  // namespace slot_ulvarine_tour
