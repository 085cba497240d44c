// A check that the lobby can call the player from every game to the treasure box, a bonus. The lobby calls nobody out
// of a round, so each game must report when its round is over.
#pragma once

#include <string>

class TreasureCallJudge {
public:
    void tick();
    bool canReachPlayer() const { return !kept || progress == 3; }

private:
    std::string game;
    bool kept = false;
    // How far the player has got since entering the game: 1, the player can be called; 2, a round runs, so no call
    // comes; 3, the round is over, and the player can be called again.
    int progress = 0;
};
