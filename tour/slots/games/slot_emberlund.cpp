#include "tour/slots/OwnSigns.h"

namespace slot_emberlund_tour {

extern const OwnSigns signs{.prizesApart = true};

}  // namespace slot_emberlund_tour
