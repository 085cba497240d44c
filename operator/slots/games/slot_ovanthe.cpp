// This slot's own rules: in free games, the winding key multiplies the wins of lines that contain it.
#include "records/slots/games/slot_ovanthe.h"

#include "operator/slots/MultiplyingWildMachine.h"

namespace standin::slot_ovanthe {
int copies(const slots::SlotSpec& spec, Name code, StripPlace place) {
    if (code == slots::wild) return 1;
    return code == slots::ovanthe::windingKey && place.set == 1 ? 2 : usualCopies(spec, code, place);
}

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) {
    using slots::ovanthe::multipliers;
    return std::make_unique<MultiplyingWildMachine>(spec, copies, slots::ovanthe::windingKey,
                                                    std::vector(std::begin(multipliers), std::end(multipliers)));
}
}  // namespace standin::slot_ovanthe
