/*
 * Builds this slot's machine as a WildStageMachine, which takes its bonus stage from the record.
 */
#include "records/slots/games/slot_solvetta.h"

#include "operator/slots/stages.h"

namespace standin::slot_solvetta {
std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) {
    return std::make_unique<WildStageMachine>(spec, slots::solvetta::bonusGame);
}
}  // namespace standin::slot_solvetta
