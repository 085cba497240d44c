// What the slots with a bottom bar do alike: their pauses around the won lines, and the amount that may follow their
// free games.
#pragma once

#include "client/screens/slot/Slot.h"

class BottomBarSlot : public Slot {
protected:
    struct Pauses {              // in seconds
        double withoutLine = 3;  // after a result that `lingers`, though no line has won
        double afterWild = 0.5;  // before the won lines take their turns, if one has a wild
    };
    BottomBarSlot(const slots::SlotSpec& spec, Pauses pauses) : Slot(spec), pauses(pauses) {}

    void furnish() override { hushReels(); }
    void pass(Done) override;
    void intro(Done done) override { done(); }  // the won lines go on being shown
    void closeFree(Done) override;
    bool decodeOwn(const Json& entry, slots::DrawResult&) override;

    virtual bool lingers() const;  // whether the shown result stays for a while, though it has won no line

    bool carriesPicks() const;  // whether the shown result tells of picks, however few
    void frameWilds();          // frames all wilds in the window, won or not
    bool won(Name code) const;

private:
    const Pauses pauses;
};
