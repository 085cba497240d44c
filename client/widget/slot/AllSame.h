// Marks the cells of an award for one symbol. Each mark plays the symbol's clip over its cell, whatever the reel does
// beneath.
#pragma once

#include "client/widget/slot/Playfield.h"

#include <map>

class AllSame : public Node {
public:
    // The plate lies beneath each mark and hides the cell. Without a plate, only cells that stand still can be marked.
    AllSame(const Playfield&, const Art& plate);

    // Marks a cell with the symbol of that code, and returns the mark. If the cell is marked already, its clip starts
    // again. Nodes that are added to a mark disappear with it.
    Node& mark(slots::Cell, std::string_view code);
    Node* markOf(slots::Cell) const;  // null: the cell has none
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

// Shows an amount on a panel and counts it into the balance, in steps. Then the header shows the server's balance, and
// the panel disappears.
void payFromPanel(const Playfield&, const slots::TotalWinSpec&, Money, Money step, Done);
