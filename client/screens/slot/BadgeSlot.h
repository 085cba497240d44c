// A slot whose free games show their multiplier on a badge, in the corner of each won cell that has one of some
// symbols.
#pragma once

#include "client/screens/slot/Slot.h"

class BadgeSlot : public Slot {
protected:
    BadgeSlot(const slots::SlotSpec& spec, std::vector<Name> codes) : Slot(spec), codes(std::move(codes)) {}

    void wins(Done) override;

private:
    bool decodeOwn(const Json& entry, slots::DrawResult&) override;
    void addBadge(slots::Cell);

    const std::vector<Name> codes;
};
