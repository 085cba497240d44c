// What the games whose cells turn alone have alike. Their records begin with `cellSlot` and add what is their own.
#pragma once

#include "records/slots/usual.h"

namespace slots {

// The won lines are shown one after another, and each adds its amount to the win field. Then all are lit, and blink.
struct TallySpec {
    double line = 0.3, blink = 0.5;  // seconds for which each is seen, and between dark and lit
    double settles = 0;              // further seconds from the last line until all are lit
    bool   dims = true;              // darkens the cells that the shown line doesn't count
    bool   framesEach = true;        // the shown line's cells are framed at once; otherwise all are at the end
    double rest = 0;                 // further seconds before the next automatic spin
    double beforeFree = 2;           // seconds from a win until the free games that it brings are announced
    double beforeCount = 2.5;        // seconds from a free game's win until it is counted into the total
    double afterFree = 2;            // seconds from the end of the free games until the player goes on
};

// An award for one symbol in `leastCells` or more. `spins` follow, in which that symbol stays wherever it comes.
inline constexpr Name allSameBonus = "allsameaward";  // as the server calls it

struct FeverSpec {
    int    leastCells = 7, spins = 3;
    Art    plate = {};     // beneath each cell that shows the symbol
    bool   holds = true;   // those cells stand still; otherwise they turn beneath the plate
    double turns = 1;      // seconds for which the other cells turn before the first is due
    double first = 1, step = 0.2;  // then, until each lands
    double after = 2;      // from the last cell's rest until the game goes on
    double line = 0.5;     // for which each won line is seen in the end
};

// Nine fixed lines over five columns and three rows.
SlotSpec cellSlot(Name id);

// Three pages, whose buttons stand close together in the corners.
GuideSpec cellGuide(Name page);

// Pops up over the lit cells. `middle` is how far down their middle lies.
TotalWinSpec cellTotal(Name font, Name frame, double middle);

}  // namespace slots
