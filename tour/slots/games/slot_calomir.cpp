#include "records/slots/games/slot_calomir.h"

#include "tour/slots/OwnSigns.h"

namespace slot_calomir_tour {

slots::Text goldOf(slots::Text code, int level) {
    const auto* treasure = slots::calomir::goldAt(level, code);
    return treasure ? treasure->gold : slots::Text();
}

extern const OwnSigns signs{.picture = goldOf, .prizesApart = true};

}  // namespace slot_calomir_tour
