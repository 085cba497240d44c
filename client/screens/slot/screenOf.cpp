#include "client/screens/slot/screenOf.h"

#include "client/screens/slot/slot_lissomaScreen.h"
#include "client/screens/slot/slot_quillomarScreen.h"

std::unique_ptr<Screen> screenOf(const slots::SlotSpec& spec) {
    if (spec.id == "slot_quillomar") return std::make_unique<slot_quillomarScreen>(spec);
    if (spec.id == "slot_lissoma" || spec.id == "slot_gelvanor") return std::make_unique<slot_lissomaScreen>(spec);
    return std::make_unique<Slot>(spec);
}
