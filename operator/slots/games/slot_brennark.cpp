#include "records/slots/games/slot_brennark.h"

#include "operator/slots/FeverMachine.h"

namespace standin::slot_brennark {
std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) {
    return std::make_unique<FeverMachine>(spec, slots::brennark::fever);
}
}  // namespace standin::slot_brennark
