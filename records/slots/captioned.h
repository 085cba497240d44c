// Models of slots that place their meters, their bar and their total in the same way. Free games are announced either
// by a caption in place of the logo, or by a bar. A game's record copies one of these models and changes it.
#pragma once

#include "records/slots/selector.h"

namespace slots {

// The names of a game's scenery. `layers` are the things that lie on the reels and their boxes, in drawing order.
struct SceneKeys {
    Name              back, freeBack, logo;
    BarKeys           bar;
    Name              stop;
    std::vector<Role> layers = {Role::lines, Role::logo, Role::frames};
};

// A game with 25 lines, whose win field collects the wins of free games.
SlotSpec withLargeCells(Name id, double reelsY, const SceneKeys&);
// A game with 25 lines, where a bar collects the wins of free games.
SlotSpec withSmallCells(Name id, Name back, Name freeBack, std::vector<Role> layers);

void setFigures(SlotSpec&, int total, int win);                     // sizes of the digits in the bar
void twentyLines(SlotSpec&, double leftBoxes, std::vector<int> y);  // replaces the 25 lines of `withLargeCells`

// A caption around `middle`, with a number to the left of the words.
FreeCounterSpec::Sign captionAt(Spot middle, Art words, Name font = {}, double numberWidth = 70, int size = 45);

// The total appears after the last free game, without a button. `middle` is the middle of its amount in the frame.
TotalWinSpec totalIn(Art frame, Spot middle, Name font);

// When the reels have stopped, only sounds that repeat end at once. All others play to their end.
void letSoundsEnd(SlotSpec&);

}  // namespace slots
