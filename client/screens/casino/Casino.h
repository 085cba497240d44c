// The base class of all table games. It sends their requests, which name the game, and takes the balance from the
// replies.
#pragma once

#include "client/manager/apiManager.h"
#include "client/screens/AllGame.h"

class Casino : public AllGame {
public:
    using AllGame::AllGame;

    using Heard = std::function<void(const Json& reply)>;
    using Reads = std::function<bool(const Json& reply)>;  // whether an accepted reply can be read

    void sendMoneyRequest(std::string_view action, Json fields, Cashier::Effect);

    // Takes the reply's balance into `credit` before it calls `Heard`, unless the reply to a later request has come
    // first. If `Reads` returns false for a reply, the request is repeated once.
    void ask(std::string_view action, Json fields, Heard, Reads = {});

    // For requests that the client sends by itself. A refusal shows no message. `awaited`: the player sees that he
    // waits. Such a reply may pay him, so its balance counts as with `ask`. Otherwise the balance is ignored if the
    // reply to a later request has come first.
    void poll(std::string_view action, Json fields, Heard, bool awaited = false);
};
