#include "records/slots/games/slot_gelvanor.h"

#include "operator/slots/WildReelMachine.h"

namespace standin::slot_gelvanor {
std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) {
    return std::make_unique<WildReelMachine>(spec, slots::gelvanor::wildReels);
}
}  // namespace standin::slot_gelvanor
