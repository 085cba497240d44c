// The screen of a game whose only code would be to open its bonus stage:
//
//     extern const SlotMaker slot_dormelin = slotOf<RevealSlot<slots::slot_dormelin_bonusGame>>;
#pragma once

#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/Slot.h"
#include "client/widget/slot/RevealStage.h"

template <const slots::RevealSpec& record, class Stage = RevealStage>
class RevealSlot : public Slot {
public:
    using Slot::Slot;

private:
    void bonus(Done done) override { reveal<Stage>(playfield(), record, std::move(done)); }
};
