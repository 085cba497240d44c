// Finds games that never let their player be called to a treasure box. The lobby calls nobody out of a round, so each
// game must report when its round is over.
#pragma once

#include <string>

class CallJudge {
public:
    void tick();
    bool canReachPlayer() const { return !kept || changes == 3; }

private:
    std::string game;
    bool kept = false;
    // How often this has changed since the player entered the game: 1, he can be called; 2, he is in a round; 3, he can
    // be called again.
    int changes = 0;
};
