// Plays clips over a won cell, in place of the symbol in the cell's frame. The clips disappear with that frame.
#pragma once

#include "client/widget/slot/Playfield.h"
#include "records/slots/Act.h"

class CellShow : public Node {
public:
    // The cell must have a frame. Clips that play there already disappear.
    static CellShow& over(WinFrames&, slots::Cell);

    // Plays the clips of these acts one after another, above those that play already. The acts must outlive the show.
    CellShow& play(std::span<const slots::Act>);
};

// The cells of the shown result that have won with that symbol, by column and row.
std::vector<slots::Cell> wonCells(const Playfield&, Name code);
