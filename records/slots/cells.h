// Parts of the records of games in which each cell turns separately. These records copy `cellSlot` and change it.
#pragma once

#include "records/slots/usual.h"

namespace slots {

// How wins are shown: the won lines appear one after another, and each adds its amount to the win field. Then all lines
// are lit together, and blink.
struct TallySpec {
    // Seconds for which each line is shown; seconds between light and dark when all blink.
    double line = 0.3, blink = 0.5;
    double settles = 0;              // additional seconds after the last line, before all are lit
    bool   dims = true;              // whether cells outside the shown line are darkened
    // True: the cells of a line get their frames when the line is shown; false: all get them at the end.
    bool   framesEach = true;
    double rest = 0;                 // additional seconds before the next automatic spin
    double beforeFree = 2;           // seconds from a win of free games until they are announced
    double beforeCount = 2.5;        // seconds from a win in a free game until it is counted into the total
    double afterFree = 2;            // seconds from the last free game until the player can continue
};

inline constexpr Name allSameBonus = "allsameaward";  // the server's name of an award for equal symbols

// A fever, the award for at least `leastCells` cells with the same symbol: `spins` further spins, in which the symbol
// stays on each cell where it appears.
struct FeverSpec {
    int    leastCells = 7, spins = 3;
    Art    plate = {};             // drawn behind each cell that shows the symbol
    bool   holds = true;           // true: these cells stand still; false: they turn behind the plate
    double turns = 1;              // seconds for which the other cells turn before they begin to land
    double first = 1, step = 0.2;  // further seconds until the first cell lands, and between the others
    double clipPace = 1;           // how fast the clips of turning cells run, compared to a paid spin
    double after = 2;              // seconds from the last cell's landing until the game continues
    double line = 0.5;             // seconds for which each won line is shown at the end
};

// A game with nine fixed lines on five columns and three rows.
SlotSpec cellSlot(Name id);

// The pages of rules: three pages, with buttons close together in the corners.
GuideSpec cellGuide(Name page);

// A total that appears over the cells. `middle` is the `y` of its middle, counted from below the header.
TotalWinSpec cellTotal(Name font, Name frame, double middle);

}  // namespace slots
