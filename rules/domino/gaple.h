// Gaple: tiles are laid to either end of one chain.
#pragma once

#include "rules/domino/Tile.h"

#include <array>

namespace rules::domino {

class Chain {
public:
    enum End { left, right };  // the ends of the chain; the first tile lies with its lower half at the left

    bool fits(Tile, End) const;  // the first tile fits only at the right
    bool add(Tile, End);         // false: the tile doesn't fit
    bool takesAnyOf(std::span<const Tile>) const;
    int open(End end) const { return pips[end]; }

private:
    std::array<int, 2> pips{-1, -1};
};

// The players who win: whoever has no tiles left, or else all with the fewest pips.
std::vector<int> gapleWinners(const std::vector<Tiles>& hands);

}  // namespace rules::domino
