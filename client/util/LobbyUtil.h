// Functions that lobbies share: music, the operator's web pages, messages about credited money, and the sum of all
// wallets.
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

    static void startMusic();  // begins with the first piece of the lobby's music
    static void stopMusic();
    // These functions ask the server for the address of the operator's chat or of the player's page, and open it in the
    // browser. If `asker` has left the stage meanwhile, nothing opens: the player may have begun a game. If he has
    // asked for the same page several times meanwhile, it opens once.
    static void liveChat(Node& asker);
    static void topUp(Node& asker);

    // Shows a message if money was credited to the player. While he plays against time, the message waits.
    static void announce(const LobbyNews&);
    // Takes the notice and the balance from an accepted reply, and announces credited money.
    static void checkLobbyRefresh(const LobbyNews&);

    // Requests the sum of the player's wallets. After the reply `refreshed` is called, unless the session is over.
    // `refreshed` should start the wait for the next request. A newer request replaces an earlier one.
    void loadTotalBalance(std::function<void()> refreshed);
    void closeTotalBalanceApi();

private:
    Scope scope;
    int pollCount = 0;
    std::optional<apiManager> latest;
};
