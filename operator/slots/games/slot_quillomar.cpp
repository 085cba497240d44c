/*
 * Builds this slot's machine from the shared WildReelMachine and hands it the record's
 * `wildReels`.
 */
#include "records/slots/games/slot_quillomar.h"

#include "operator/slots/WildReelMachine.h"

namespace standin::slot_quillomar {
std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) {
    return std::make_unique<WildReelMachine>(spec, slots::quillomar::wildReels);
}
}  // namespace standin::slot_quillomar
