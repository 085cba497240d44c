#include "records/slots/games/slot_dormelin.h"

#include "operator/slots/stages.h"

namespace standin::slot_dormelin {
std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) {
    return std::make_unique<ScatterStageMachine>(spec, slots::dormelin::bonusGame);
}
}  // namespace standin::slot_dormelin
