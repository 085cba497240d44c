// From a lobby's list into a game, or to the choice of its tables.
#pragma once

#include "client/widget/lobby/GameEntry.h"
#include "engine/motion/Scope.h"

#include <string_view>

// How a lobby opens the games that need more than a tap.
struct GameWays {
    Fn rooms;                     // opens the choice of rooms, for games with other players
    Fn tables = {};               // opens the choice of tables, for games between players; none: `rooms` is used
    std::string_view fourD = {};  // the lottery's screen; none: it is a game like any other
    bool notesEveryEntry = true;  // `gameInfo` takes every chosen game; false: only one that opens at once
};

void enterGame(const GameEntry&, const GameWays&);  // does nothing if the game isn't active
