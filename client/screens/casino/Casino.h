// The base of every table game: its rounds are requests that name the game, and whose replies bring the balance.
#pragma once

#include "client/manager/apiManager.h"
#include "client/screens/AllGame.h"

class Casino : public AllGame {
public:
    using AllGame::AllGame;

    // `credit` holds the balance of an accepted reply before the table hears of it.
    using Heard = std::function<void(const Json& reply)>;
    apiManager ask(std::string_view action, Json fields, Heard);
    void askAgain(const apiManager& earlier, Heard);  // under its id: the server doesn't act twice

private:
    Heard takingBalance(Heard);
};
