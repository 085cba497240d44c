#include "records/slots/games/slot_norvessa.h"

#include "operator/slots/FiftyLineMachine.h"

namespace standin::slot_norvessa {

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) {
    return std::make_unique<FiftyLineMachine>(spec, slots::norvessa::features);
}

}  // namespace standin::slot_norvessa
