// Notices a game that never lets its player be called to a treasure box: nobody is called out of a round, so a game
// must tell when it is over.
#pragma once

#include <string>

class CallJudge {
public:
    void tick();
    bool canReachPlayer() const { return !kept || changes == 3; }

private:
    std::string game;
    bool kept = false;
    // Counts since the player entered the game: he can be called, is in a round, and can be called again.
    int changes = 0;
};
