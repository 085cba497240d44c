// The base class of the slots that are made with `bottomBarSlot`. They can pause before the won lines are shown one by
// one, and add a bonus amount to the total of their free games.
#pragma once

#include "client/screens/slot/Slot.h"

class BottomBarSlot : public Slot {
protected:
    struct Pauses {              // in seconds
        double withoutLine = 3;  // after a result without a won line, if `lingers()`
        double afterWild = 0.5;  // before the won lines are shown one by one, if a wild has won
    };
    BottomBarSlot(const slots::SlotSpec& spec, Pauses pauses) : Slot(spec), pauses(pauses) {}

    void furnish() override { cueLandedEarly(); }
    void showFirstPass(Done) override;
    void showIntro(Done done) override { done(); }  // no announcement, so that the won lines stay in sight
    void closeFree(Done) override;
    bool decodeOwn(const Json& entry, slots::DrawResult&) override;

    virtual bool lingers() const;  // whether the shown result stays for a while even without a won line

    bool carriesPicks() const;  // whether the shown result has a list of prizes to pick, even an empty one
    void frameWilds();          // frames all wilds that the reels show, won or not
    bool won(Name code) const;

private:
    const Pauses pauses;
};
