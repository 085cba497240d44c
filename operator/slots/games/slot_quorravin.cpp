/*
 * Builds this slot's machine from the shared WildStageMachine, with the bonus stage in the record.
 */
#include "records/slots/games/slot_quorravin.h"

#include "operator/slots/stages.h"

namespace standin::slot_quorravin {
std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) {
    return std::make_unique<WildStageMachine>(spec, slots::quorravin::bonusGame);
}
}  // namespace standin::slot_quorravin
