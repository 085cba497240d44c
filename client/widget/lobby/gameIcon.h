// One game in a tile lobby's list: its picture, greyed with a badge when it can't be played, and its jackpot.
#pragma once

#include "client/Json.h"
#include "client/widget/lobby/RunningMeter.h"
#include "engine/ui/List.h"

#include <optional>
#include <string>

// A game as it stood when its category was opened. Its jackpot runs on whether or not its tile is seen.
struct GameItem {
    explicit GameItem(const Json& lobbyEntry);

    std::string gameid, status, type;
    int multiplier;
    std::optional<RunningMeter> jackpot;  // none: the game has none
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
