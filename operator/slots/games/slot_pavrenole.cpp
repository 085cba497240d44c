/*
 * Builds this slot's machine from the shared FiftyLineMachine, which gets the features listed in
 * the record.
 */
#include "records/slots/games/slot_pavrenole.h"

#include "operator/slots/FiftyLineMachine.h"

namespace standin::slot_pavrenole {

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) {
    return std::make_unique<FiftyLineMachine>(spec, slots::pavrenole::features);
}

}  // namespace standin::slot_pavrenole
