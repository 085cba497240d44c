// Marks the cells of an award that is paid because one symbol fills many cells. Each mark plays the symbol's clip over
// its cell, whatever the reel does beneath.
#pragma once

#include "client/widget/slot/Playfield.h"

#include <map>

class AwardMarks : public Node {
public:
    // `plate` lies beneath each mark and hides the cell. With an empty plate, only cells that stand still can be
    // marked.
    AwardMarks(const Playfield&, const Art& plate);

    // Marks a cell with the symbol that has this code, and returns the mark. If the cell is marked already, its clip
    // starts again. Nodes that are added to a mark disappear with it.
    Node& mark(slots::Cell, std::string_view code);
    Node* markOf(slots::Cell) const;  // null: the cell has no mark
    void sweep();

private:
    struct Mark {
        Node* node;
        Clip* symbol;
    };

    const Playfield field;
    const Art plate;
    std::map<slots::Cell, Mark> marked;
};

// Shows an amount on a panel, and counts it into the balance in steps. Then the header shows the server's balance, and
// the panel disappears.
void payFromPanel(const Playfield&, const slots::TotalWinSpec&, Money, Money step, Done);
