/*
 * Builds this slot's machine from the shared ScatterStageMachine, with the bonus stage in the
 * record.
 */
#include "records/slots/games/slot_vessarop.h"

#include "operator/slots/stages.h"

namespace standin::slot_vessarop {
std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) {
    return std::make_unique<ScatterStageMachine>(spec, slots::vessarop::bonusGame);
}
}  // namespace standin::slot_vessarop
