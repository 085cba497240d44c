// One game in a tile lobby's list: its picture, greyed with a badge when it can't be played, and its jackpot.
#pragma once

#include "client/widget/lobby/GameEntry.h"
#include "client/widget/lobby/RunningMeter.h"
#include "engine/ui/List.h"

#include <optional>

// A game as it stood when its category was opened. Its jackpot runs on whether or not its tile is seen.
struct GameItem : GameEntry {
    explicit GameItem(const GameEntry&);

    std::optional<RunningMeter> meter;  // none: the game has none
};

class gameIcon : public List<GameItem>::Row {
public:
    void jackpotLoop();  // shows the meter as it stands now

protected:
    void show(const List<GameItem>::Item&) override;

private:
    List<GameItem>::Item game;
    Node* picture = nullptr;
    Text* jackpotTxt = nullptr;
};
