// Models of slots with 25 lines, whose meters and control bars stand in the same places. A record copies one of these
// models and changes it.
#pragma once

#include "records/slots/selector.h"

namespace slots {

// The names of a game's pictures. `layers` are drawn over the reels and over the boxes with the lines' numbers, in this
// order.
struct SceneKeys {
    Name              back, freeBack, logo;
    BarKeys           bar;
    Name              stop;
    std::vector<Role> layers = {Role::lines, Role::logo, Role::frames};
};

// A game with 25 lines and cells of the usual size, 132 x 132. The win field collects the wins of free games.
SlotSpec largeCellSlot(Name id, double reelsY, const SceneKeys&);
// A game with 25 lines and cells of 120 x 120. A bar announces the free games and collects their wins.
SlotSpec smallCellSlot(Name id, Name back, Name freeBack, std::vector<Role> layers);

void setDigitSizes(SlotSpec&, int total, int win);                  // sizes of the digits in the bar
void twentyLines(SlotSpec&, double leftBoxes, std::vector<int> y);  // replaces the 25 lines of `largeCellSlot`

// A caption that takes the logo's place during free games. Its words lie around `middle`, with a number to the left.
FreeCounterSpec::Sign captionAt(Spot middle, Art words, Name font = {}, double numberWidth = 70, int size = 45);

// The total appears after the last free game, without a button. `middle` is the middle of its amount in the frame.
TotalWinSpec totalIn(Art frame, Spot middle, Name font);

// When the reels have stopped, only sounds that repeat end at once. All others play to their end.
void letSoundsEnd(SlotSpec&);

}  // namespace slots
