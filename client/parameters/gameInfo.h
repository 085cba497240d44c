// What the player is about to enter or is playing. Nothing resets it: a field keeps its value until the next writer.
#pragma once

#include "engine/motion/Scope.h"

#include <functional>
#include <string>

struct GameInfo {
    std::string gameid, type;  // type: "singleplayer", "multiplayer" or "syncres"
    int tableid = 0, multiplier = 0, onlineUsers = 0;

    std::string serverIP;
    int serverPort = 0;
    std::string ticket;  // admits the player to the table on that server, once

    // Whoever sets one of these binds it to his own scope, so that it does nothing once he has gone.
    std::function<void()> callServerGetRoom, guideDisplay, removeAllEvent;
};

inline GameInfo gameInfo;
