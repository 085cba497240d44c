// Shows the wins of the result on the reels: first all at once, and then one after another, again and again.
#pragma once

#include "client/widget/slot/LineBoard.h"
#include "client/widget/slot/PayLineBox.h"
#include "client/widget/slot/SlotCues.h"
#include "client/widget/slot/WinFrames.h"

class WinShow {
public:
    WinShow(Scope& screen, const slots::LineShow&, const Round&, LineBoard&, WinFrames&, PayLineBox&, const SlotCues&);

    // Sent with the cells of the wins that are shown from now on.
    Signal<const std::vector<slots::Cell>&> shownCellsChanged;
    Signal<const slots::Win&> winShown;  // sent when a win has been shown for the first time

    void showAll();
    // Shows the wins one after another, again and again. `passed` is called once, when each win has been shown for the
    // first time. `again`: that has happened before, so `passed` isn't called.
    void cycle(Done passed, bool again = false);
    void pause();              // lets the cycle stand still for a second
    double pauseLeft() const;  // in seconds; 0: the cycle doesn't stand still
    void halt();               // ends the cycle; lines and frames stay as they are
    void showOnly(const slots::Win& win) { showWin(win, true, false); }
    void showFirst();         // shows only the first win, if there is one
    void sweep(bool inFree);  // ends the cycle, and removes lines and frames

    Scope& scope() { return showScope; }  // a scope that ends with `halt`, or at the latest with the next spin

private:
    // Shows one win. `lit`: false in the dark moments of a blinking line. `passed`: true when the win has been shown
    // for the first time, to the end.
    void showWin(const slots::Win&, bool lit, bool passed);

    const slots::LineShow& rule;
    const Round& round;
    LineBoard& lines;
    WinFrames& frames;
    PayLineBox& payLineBox;
    const SlotCues& cues;
    Scope showScope;
    std::int64_t pausedUntil = 0;  // the number of a tick
};
