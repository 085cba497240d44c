// The screen of a game that needs code for nothing but opening its bonus stage:
//
//     extern const SlotMaker slot_solvetta = slotOf<RevealSlot<slots::solvetta::bonusGame>>;
#pragma once

#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/Slot.h"
#include "client/widget/slot/RevealStage.h"

template <const slots::RevealSpec& record, class Stage = RevealStage, class Base = Slot>
class RevealSlot : public Base {
public:
    using Base::Base;

private:
    void playBonus(Done done) override { reveal<Stage>(this->playfield(), record, std::move(done)); }
};
