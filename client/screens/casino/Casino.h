// The base of every table game: its rounds are requests that name the game, and whose replies bring the balance.
#pragma once

#include "client/manager/apiManager.h"
#include "client/screens/AllGame.h"

class Casino : public AllGame {
public:
    using AllGame::AllGame;

    using Heard = std::function<void(const Json& reply)>;

    // `credit` holds the balance of an accepted reply before the table hears of it, unless the reply to a later request
    // has come first.
    apiManager ask(std::string_view action, Json fields, Heard);
    void askAgain(const apiManager& earlier, Heard);  // under its id: the server doesn't act twice

    // For what the client asks by itself. A refusal isn't told, and any other reply that came meanwhile knows the
    // balance better.
    void poll(std::string_view action, Json fields, Heard);

private:
    Heard takingBalance(Heard);

    int asked = 0, newestAnswered = 0;  // requests, by their number
};
