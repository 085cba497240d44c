// The base class of betting tables, games against the banker, running lights and races. It sends their requests, which
// name the game, and takes the balance from the replies.
#pragma once

#include "client/manager/apiManager.h"
#include "client/screens/AllGame.h"

class Casino : public AllGame {
public:
    using AllGame::AllGame;

    using OnReply = std::function<void(const Json& reply)>;
    using CanRead = std::function<bool(const Json& reply)>;  // whether an accepted reply can be read

    void sendMoneyRequest(std::string_view action, Json fields, Cashier::Callbacks);

    // Passes the reply's balance to `global.credit` before it calls `OnReply`. If `CanRead` returns false for a reply,
    // the request is repeated once.
    void ask(std::string_view action, Json fields, OnReply, CanRead = {});

    // For requests that the client sends by itself. If the server refuses one, no message is shown. `awaited`: the
    // player waits for this reply, and it may pay a win. So its balance counts as much as with `ask`.
    void poll(std::string_view action, Json fields, OnReply, bool awaited = false);
};
