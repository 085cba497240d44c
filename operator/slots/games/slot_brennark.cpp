/*
 * Creates a `LightMachine` from this game's fever and running light records, with no further
 * rules.
 */
#include "records/slots/games/slot_brennark.h"

#include "operator/slots/LightMachine.h"

namespace standin::slot_brennark {
std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) {
    return std::make_unique<LightMachine>(spec, slots::brennark::fever, slots::brennark::runningLight);
}
}  // namespace standin::slot_brennark
