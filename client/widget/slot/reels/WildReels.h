// Covers whole columns with wilds. The wilds are drawn in the layer of the win frames.
#pragma once

#include "client/widget/slot/Playfield.h"
#include "records/slots/WildReelsSpec.h"

#include <map>

class WildReels {
public:
    WildReels(const Playfield& field, const slots::WildReelsSpec& spec) : field(field), spec(spec) {}

    // Covers these columns, and uncovers all others. If the wilds appear row by row, `Done` is called when the last row
    // begins to appear; otherwise at once.
    void cover(
        const std::vector<int>& columns, Done = [] {});
    void coverAlso(int column);  // covers one more column with a tall wild
    void gameStarts();           // covers the columns that the record names for this free game
    void showWon();              // plays the clips of the covered cells that have won in the shown result

private:
    void grow(Node& over, int column);
    void layRow(const std::vector<Node*>& over, const std::vector<int>& columns, int row, Done);
    void fanOut(Node& over, int column);
    Node& addCell(Node& over, slots::Cell);

    const Playfield& field;
    const slots::WildReelsSpec& spec;
    std::map<slots::Cell, Clip*> clips;  // only valid for columns that are covered now
};
