#include "records/slots/games/slot_lissoma.h"

#include "operator/slots/WildReelMachine.h"

namespace standin::slot_lissoma {
std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) {
    return std::make_unique<WildReelMachine>(spec, slots::lissoma::wildReels);
}
}  // namespace standin::slot_lissoma
