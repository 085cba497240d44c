#include "tour/slots/OwnSigns.h"

namespace slot_bervasque_tour {

extern const OwnSigns signs{.prizesApart = true};

}  // namespace slot_bervasque_tour
