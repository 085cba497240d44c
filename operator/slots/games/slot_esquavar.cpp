#include "records/slots/games/slot_esquavar.h"

#include "operator/slots/FiftyLineMachine.h"

namespace standin::slot_esquavar {

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) {
    return std::make_unique<FiftyLineMachine>(spec, slots::esquavar::features);
}

}  // namespace standin::slot_esquavar
