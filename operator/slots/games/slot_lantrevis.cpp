#include "records/slots/games/slot_lantrevis.h"

#include "operator/slots/stages.h"

namespace standin::slot_lantrevis {
std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) {
    return std::make_unique<ScatterStageMachine>(spec, slots::lantrevis::bonusGame);
}
}  // namespace standin::slot_lantrevis
