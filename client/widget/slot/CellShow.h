// Plays clips over a cell, in place of the symbol in its frame. It goes with that frame.
#pragma once

#include "client/widget/slot/Playfield.h"
#include "records/slots/Act.h"

class CellShow : public Node {
public:
    static CellShow& over(WinFrames&, slots::Cell);  // over a cell that has a frame; ends the show before

    // One after another, above what plays there already. The acts must outlive the show.
    CellShow& play(std::span<const slots::Act>);
};

// The cells of the shown result that have won with that symbol, by column and row.
std::vector<slots::Cell> wonCells(const Playfield&, Name code);
