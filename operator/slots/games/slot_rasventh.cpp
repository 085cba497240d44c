/*
 * Builds this slot's machine from the shared FiftyLineMachine, with the features in its own
 * record.
 */
#include "records/slots/games/slot_rasventh.h"

#include "operator/slots/FiftyLineMachine.h"

namespace standin::slot_rasventh {

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) {
    return std::make_unique<FiftyLineMachine>(spec, slots::rasventh::features);
}

}  // namespace standin::slot_rasventh
