#include "operator/slots/SlotMachine.h"

namespace standin::slot_jurrevain {
std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) {
    return std::make_unique<SlotMachine>(spec, moreWildsInFree);
}
}  // namespace standin::slot_jurrevain
