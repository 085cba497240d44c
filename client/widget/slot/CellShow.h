// Plays clips over a cell that has won. They replace the symbol in the cell's frame, and disappear together with the
// frame.
#pragma once

#include "client/widget/slot/Playfield.h"
#include "records/slots/CellClips.h"

class CellShow : public Node {
public:
    // Returns an empty `CellShow` in the cell's frame, which must exist. An earlier one there disappears.
    static CellShow& over(WinFrames&, slots::Cell);

    // Plays the given clips one after another, over the clips that are there already. The list must outlive
    // this node.
    CellShow& play(std::span<const slots::CellClip>);
};

// Returns the cells in which this symbol has won in the shown result, column by column. Cells in covered columns don't
// count.
std::vector<slots::Cell> wonCells(const Playfield&, Name code);
