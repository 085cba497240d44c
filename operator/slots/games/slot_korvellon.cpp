#include "operator/slots/MysteryMachine.h"

namespace standin::slot_korvellon {
std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) { return std::make_unique<MysteryMachine>(spec); }
}  // namespace standin::slot_korvellon
