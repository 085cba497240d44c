// A slot whose free games have a multiplier. A badge shows the multiplier on each won cell that has one of the symbols
// `codes`.
#pragma once

#include "client/screens/slot/Slot.h"

class BadgeSlot : public Slot {
protected:
    BadgeSlot(const slots::SlotSpec& spec, std::vector<Name> codes) : Slot(spec), codes(std::move(codes)) {}

    void showWins(Done) override;

private:
    bool decodeOwn(const Json& entry, slots::DrawResult&) override;
    void addBadge(slots::Cell);

    const std::vector<Name> codes;
};
