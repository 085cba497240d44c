// What lobbies share in keeping their player up to date. Ends with its lobby.
#pragma once

#include "client/manager/apiManager.h"
#include "client/util/LobbyNews.h"
#include "engine/motion/Scope.h"

#include <functional>
#include <optional>

class Node;

class LobbyUtil {
public:
    explicit LobbyUtil(Scope& lobby) : scope(lobby) {}

    static void startMusic();  // from its first piece
    static void stopMusic();
    // These open the operator's chat, or the player's page, in the browser: unless the asker has left the stage by
    // then, since nobody is taken out of a game that he has begun meanwhile.
    static void liveChat(Node& asker);
    static void topUp(Node& asker);

    static void announce(const LobbyNews&);  // tells of money credited to the player, if there is any
    // Takes notice, balance and credit event of an accepted reply.
    static void checkLobbyRefresh(const LobbyNews&);

    // Learns the player's money in all wallets together; then calls `refreshed`, which asks again in time, unless the
    // session is over. A newer request replaces an earlier one.
    void loadTotalBalance(std::function<void()> refreshed);
    void closeTotalBalanceApi();

private:
    Scope scope;
    int calls = 0;
    std::optional<apiManager> latest;
};
