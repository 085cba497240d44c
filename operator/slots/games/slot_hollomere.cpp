#include "operator/slots/ExtraGameMachine.h"

namespace standin::slot_hollomere {
std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) { return std::make_unique<ExtraGameMachine>(spec); }
}  // namespace standin::slot_hollomere
