// In free games the won wilds and scatters show the multiplier.
#include "client/screens/slot/BadgeSlot.h"
#include "client/screens/slot/screenOf.h"

class slot_nistrellScreen : public BadgeSlot {
public:
    explicit slot_nistrellScreen(const slots::SlotSpec& spec) : BadgeSlot(spec, {slots::wild, slots::scatter}) {}
};

extern const SlotMaker slot_nistrell = slotOf<slot_nistrellScreen>;
