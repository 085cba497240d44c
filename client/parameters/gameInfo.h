// The game that the player is entering or playing. Leaving the game resets only `removeAllEvent`; the other fields keep
// their values until they are written again.
#pragma once

#include "engine/motion/Scope.h"

#include <functional>
#include <string>

struct GameInfo {
    std::string gameid, type;  // type: "singleplayer", "multiplayer" or "syncres"
    int tableid = 0, multiplier = 0, onlineUsers = 0;

    std::string serverIP;
    int serverPort = 0;
    std::string ticket;  // admits the player once to the table on that server

    // The screen that sets one of these functions guards it with its own scope, so that the function does nothing once
    // the screen has closed.
    std::function<void()> guideDisplay, removeAllEvent;
};

inline GameInfo gameInfo;
