// Shows the wins of the result on the reels: all at once, then one after another, again and again.
#pragma once

#include "client/widget/slot/LineBoard.h"
#include "client/widget/slot/PayLineBox.h"
#include "client/widget/slot/SlotCues.h"
#include "client/widget/slot/WinFrames.h"

class WinShow {
public:
    WinShow(Scope& screen, const slots::LineShow&, const Round&, LineBoard&, WinFrames&, PayLineBox&, const SlotCues&);

    Signal<const std::vector<slots::Cell>&> marks;  // those of the wins that are shown from now on
    Signal<const slots::Win&> hadTurn;              // as its first one ends

    void showAll();
    // `passed` comes once, when each has had its first turn; then it goes on. `again`: they have had that.
    void cycle(Done passed, bool again = false);
    void halt();  // ends that; lines and frames stay as they are
    void showOnly(const slots::Win& win) { turn(win, true, false); }
    void showFirst();         // only that, if anything was won
    void sweep(bool inFree);  // they go, too

    Scope& scope() { return showing; }  // ends with `halt`, at the latest with the next spin

private:
    void turn(const slots::Win&, bool lit, bool passed);  // passed: its first turn ends

    const slots::LineShow& rule;
    const Round& round;
    LineBoard& lines;
    WinFrames& frames;
    PayLineBox& payLineBox;
    const SlotCues& cues;
    Scope showing;
};
