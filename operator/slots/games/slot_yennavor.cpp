/*
 * Builds this slot's machine as a ScatterStageMachine, which takes its bonus stage from the
 * record.
 */
#include "records/slots/games/slot_yennavor.h"

#include "operator/slots/stages.h"

namespace standin::slot_yennavor {
std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) {
    return std::make_unique<ScatterStageMachine>(spec, slots::yennavor::bonusGame);
}
}  // namespace standin::slot_yennavor
