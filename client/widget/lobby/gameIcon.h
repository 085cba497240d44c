// A tile that shows one game in a lobby: the picture, which is grey and has a badge if the game can't be played, and
// the jackpot.
#pragma once

#include "client/widget/lobby/GameMeters.h"
#include "engine/ui/List.h"

// A game as it was when the player opened its category. The jackpot goes on growing even while no tile shows the game.
struct GameItem : GameEntry {
    GameItem(const GameEntry&, GameMeters&);

    RunningMeter* meter = nullptr;  // null: the game has no jackpot
};

class gameIcon : public List<GameItem>::ItemRow {
public:
    void jackpotLoop();  // shows the present amount of the jackpot

protected:
    void show(const List<GameItem>::Item&) override;

private:
    List<GameItem>::Item game;
    Node* picture = nullptr;
    Text* jackpotTxt = nullptr;
};
