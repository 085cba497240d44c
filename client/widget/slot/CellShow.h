// Plays clips over a cell, in place of the symbol in its frame. It goes with that frame.
#pragma once

#include "client/widget/slot/Playfield.h"
#include "records/slots/Act.h"

class CellShow : public Node {
public:
    static CellShow& over(WinFrames&, slots::Cell);  // which has a frame; in place of the one before

    // One after another, above what it plays already. They must outlive it.
    CellShow& play(std::span<const slots::Act>);
};

// The cells of the shown result that have won with that symbol, by column and row.
std::vector<slots::Cell> wonCells(const Playfield&, Name code);
