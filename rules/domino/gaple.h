// The rules of gaple: tiles are laid to either end of one chain.
#pragma once

#include "rules/domino/Tile.h"

#include <array>

namespace rules::domino {

class Chain {
public:
    enum End { left, right };  // the ends of the chain; the lower half of the first tile points to the left

    bool fits(Tile, End) const;  // the first tile fits only at the right
    bool add(Tile, End);         // false if the tile doesn't fit
    bool takesAnyOf(std::span<const Tile>) const;
    int open(End end) const { return pips[end]; }

private:
    std::array<int, 2> pips{-1, -1};
};

// The winners: the player without tiles or, if there is none, all players with the fewest pips.
std::vector<int> gapleWinners(const std::vector<Tiles>& hands);

}  // namespace rules::domino
