// An award for one symbol in many cells. It moves on each of them, whatever the cells do beneath, and its amount is
// counted from a panel into the balance.
#pragma once

#include "client/widget/slot/Playfield.h"

#include <map>

class AllSame : public Node {
public:
    // The plate lies beneath each mark; without a plate, only cells that stand still can be marked.
    AllSame(const Playfield&, const Art& plate);

    // A cell has one mark; marked again, it moves from its first picture. What is added to the mark goes with it.
    Node& mark(slots::Cell, std::string_view code);
    Node* markOf(slots::Cell) const;  // null: it has none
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

// Counts an amount from a panel into the balance, by steps; then the header shows the server's, and the panel goes.
void payFromPanel(const Playfield&, const slots::TotalWinSpec&, Money, Money step, Done);
