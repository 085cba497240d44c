// Finds a robot's move: searches for the greatest gain in pieces, until it has examined a number of positions.
#pragma once

#include "rules/chineseChess/Game.h"

namespace rules::chineseChess {

// If several moves are equally good, this chooses the one that gives the side's horses and chariots the most room,
// compared with the other side's. If there are still several, `seed` decides. The game must not be over.
Move bestMove(const Game&, int positions, unsigned seed);

}  // namespace rules::chineseChess
