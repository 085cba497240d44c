// Lays wilds over whole columns. What it lays belongs to the frames, and goes when the free games end.
#pragma once

#include "client/widget/slot/Playfield.h"
#include "records/slots/WildReelsSpec.h"

#include <map>

class WildReels {
public:
    WildReels(const Playfield& field, const slots::WildReelsSpec& spec) : field(field), spec(spec) {}

    // Covers these columns and no others, unless they are covered already. Done when the last cell has set out.
    void cover(
        const std::vector<int>& columns, Done = [] {});
    void join(int column);  // a tall wild grows over one more
    void gameStarts();      // covers the record's columns for this free game
    void showWon();         // the covered cells of the shown result move

private:
    void grow(Node& over, int column);
    void layRow(const std::vector<Node*>& over, const std::vector<int>& columns, int row, Done);
    void fanOut(Node& over, int column);
    Node& addCell(Node& over, slots::Cell);

    const Playfield& field;
    const slots::WildReelsSpec& spec;
    std::map<slots::Cell, Clip*> clips;  // only those of covered columns are alive
};
