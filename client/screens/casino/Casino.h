// The base of every table game: its rounds are requests that name the game, and whose replies bring the balance.
#pragma once

#include "client/screens/AllGame.h"

class Casino : public AllGame {
public:
    using AllGame::AllGame;

    // `credit` holds the balance of an accepted reply before the table hears of it.
    void ask(std::string_view action, Json fields, std::function<void(const Json& reply)> heard);
};
