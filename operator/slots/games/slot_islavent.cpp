#include "records/slots/games/slot_islavent.h"

#include "operator/slots/FiftyLineMachine.h"

namespace standin::slot_islavent {

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) {
    return std::make_unique<FiftyLineMachine>(spec, slots::islavent::features);
}

}  // namespace standin::slot_islavent
