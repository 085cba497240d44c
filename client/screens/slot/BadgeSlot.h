// A slot in whose free games the won cells of some symbols tell the multiplier, on a badge in their corner.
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
