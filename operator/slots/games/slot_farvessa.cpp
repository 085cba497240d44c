#include "records/slots/games/slot_farvessa.h"

#include "operator/slots/FiftyLineMachine.h"

namespace standin::slot_farvessa {

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) {
    return std::make_unique<FiftyLineMachine>(spec, slots::farvessa::features);
}

}  // namespace standin::slot_farvessa
