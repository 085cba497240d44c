// How the machine finds its move: it looks ahead for material, as far as a number of positions allows.
#pragma once

#include "rules/chess/Game.h"

namespace rules::chess {

// Of equally good moves this picks the one that gives its side's pieces most room, and `taste` decides among those that
// are equal in that, too. The game must not be over.
Move bestMove(const Game&, int positions, unsigned taste);

}  // namespace rules::chess
