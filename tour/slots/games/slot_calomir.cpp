#include "tour/slots/OwnSigns.h"

namespace slot_calomir_tour {

extern const OwnSigns signs{.prizesApart = true};

}  // namespace slot_calomir_tour
