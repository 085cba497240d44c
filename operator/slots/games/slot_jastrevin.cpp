#include "records/slots/games/slot_jastrevin.h"

#include "operator/slots/FiftyLineMachine.h"

namespace standin::slot_jastrevin {

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) {
    return std::make_unique<FiftyLineMachine>(spec, slots::jastrevin::features);
}

}  // namespace standin::slot_jastrevin
