// How the machine finds its move: it looks ahead for material, as far as a number of positions allows.
#pragma once

#include "rules/chess/Game.h"

namespace rules::chess {

// Of equally good moves the one that gives its pieces most room; `taste` picks among those. The game isn't over.
Move bestMove(const Game&, int positions, unsigned taste);

}  // namespace rules::chess
