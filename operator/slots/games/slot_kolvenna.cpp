#include "records/slots/games/slot_kolvenna.h"

#include "operator/slots/FiftyLineMachine.h"

namespace standin::slot_kolvenna {

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) {
    return std::make_unique<FiftyLineMachine>(spec, slots::kolvenna::features);
}

}  // namespace standin::slot_kolvenna
