// The base of every table game: its rounds are requests that name the game, and whose replies bring the balance.
#pragma once

#include "client/manager/apiManager.h"
#include "client/screens/AllGame.h"

class Casino : public AllGame {
public:
    using AllGame::AllGame;

    using Heard = std::function<void(const Json& reply)>;
    using Reads = std::function<bool(const Json& reply)>;  // whether an accepted reply can be read

    void sendMoneyRequest(std::string_view action, Json fields, Cashier::Effect);

    // `credit` holds the reply's balance before the table hears of it, unless the reply to a later request has come
    // first. An answer that `Reads` refuses is asked for once more.
    void ask(std::string_view action, Json fields, Heard, Reads = {});

    // For what the client asks by itself. A refusal isn't told, and any other reply that came meanwhile knows the
    // balance better. `awaited`: the player sees that he waits. The answer may pay him, so its own balance counts.
    void poll(std::string_view action, Json fields, Heard, bool awaited = false);
};
