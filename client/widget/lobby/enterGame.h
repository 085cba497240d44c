// From a lobby's list into a game, or to the choice of its tables.
#pragma once

#include "client/widget/lobby/GameEntry.h"
#include "engine/motion/Scope.h"

#include <string_view>

// What a lobby has for the games that aren't simply opened.
struct GameWays {
    Fn rooms;                     // opens the choice of rooms, for games with other players
    Fn tables = {};               // opens that of tables, for games between players; none: `rooms`
    std::string_view fourD = {};  // the lottery's screen; none: it is a game like any other
    bool notesEveryEntry = true;  // in `gameInfo`; otherwise only a game that is opened at once
};

void enterGame(const GameEntry&, const GameWays&);  // nothing for a game that rests
