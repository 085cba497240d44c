// Makes the screen of a slot from its `SlotSpec`: a plain `Slot`, unless the game names another class in its file under
// games/:
//
//     extern const SlotMaker slot_mornavelle = slotOf<slot_mornavelleScreen>;
#pragma once

#include "client/Screen.h"
#include "records/slots/SlotSpec.h"

std::unique_ptr<Screen> screenOf(const slots::SlotSpec&);

using SlotMaker = std::unique_ptr<Screen> (*)(const slots::SlotSpec&);

template <class Class>
std::unique_ptr<Screen> slotOf(const slots::SlotSpec& spec) {
    return std::make_unique<Class>(spec);
}
