/*
 * Builds this slot's machine as a FiftyLineMachine, which takes its features from the record.
 */
#include "records/slots/games/slot_undravel.h"

#include "operator/slots/FiftyLineMachine.h"

namespace standin::slot_undravel {

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) {
    return std::make_unique<FiftyLineMachine>(spec, slots::undravel::features);
}

}  // namespace standin::slot_undravel
