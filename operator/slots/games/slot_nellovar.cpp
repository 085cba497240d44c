#include "records/slots/games/slot_nellovar.h"

#include "operator/slots/FiftyLineMachine.h"

namespace standin::slot_nellovar {

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) {
    return std::make_unique<FiftyLineMachine>(spec, slots::nellovar::features);
}

}  // namespace standin::slot_nellovar
