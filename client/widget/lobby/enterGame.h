// Opens the game that the player has chosen in a lobby, or the choice of its tables.
#pragma once

#include "client/widget/lobby/GameEntry.h"
#include "engine/motion/Scope.h"

#include <string_view>

// How a lobby opens games. For some of them, the player must choose a room or a table first.
struct GameOpeners {
    Fn rooms;  // for games with other players: opens the choice of rooms
    // For games that players play against each other: opens the choice of tables; empty: `rooms` is called.
    Fn tables = {};
    std::string_view fourD = {};  // the screen of the 4D lottery; empty: the lottery opens like any other game
    // True: every chosen game is stored in `gameInfo`. False: only games for one player are, and of these not the
    // lottery if `fourD` names its screen.
    bool storesEveryChoice = true;
};

void enterGame(const GameEntry&, const GameOpeners&);  // does nothing if the game isn't active
