// Its own amounts are plain numbers of the smallest unit, whatever the header makes of the balance.
#include "records/slots/games/slot_quorravin.h"

#include "client/screens/slot/RevealSlot.h"

extern const SlotMaker slot_quorravin = [](const slots::SlotSpec& spec) -> std::unique_ptr<Screen> {
    return std::make_unique<RevealSlot<slots::slot_quorravinBonus>>(
        spec, [](Money amount) { return std::to_string(amount); });
};
