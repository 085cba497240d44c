// The selector slots whose meters, bar and total stand in one way, and that tell of free games by a caption in the
// logo's place or by a bar. A game's record is one of these with its changes.
#pragma once

#include "records/slots/selector.h"

namespace slots {

// The names of a game's scenery, and what lies upon the reels and their boxes, in drawing order.
struct SceneKeys {
    Name              back, freeBack, logo;
    BarKeys           bar;
    Name              stop;
    std::vector<Role> layers = {Role::lines, Role::logo, Role::frames};
};

SlotSpec withLargeCells(Name id, double reelsY, const SceneKeys&);  // 25 lines; the win field gathers the free games
SlotSpec withSmallCells(Name id, Name back, Name freeBack, std::vector<Role> layers);  // 25 lines; a bar gathers them

void setFigures(SlotSpec&, int total, int win);                     // their sizes in the bar
void twentyLines(SlotSpec&, double leftBoxes, std::vector<int> y);  // in place of 25 over large cells

// Words around `middle`, and a number that ends at their left edge.
FreeCounterSpec::Sign captionAt(Spot middle, Art words, Name font = {}, double numberWidth = 70, int size = 45);

// The total follows the last free game without a button; `middle` is that of its amount, in its frame.
TotalWinSpec totalIn(Art frame, Spot middle, Name font);

// Only that which loops is stopped when the reels rest; every other sound plays to its end.
void letSoundsEnd(SlotSpec&);

}  // namespace slots
