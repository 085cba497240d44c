// What all lobbies but `TileLobby` share, however their pages look: the first request, the music, the requests that go
// on while a game is open, and the choice of the page that gets a reply.
#pragma once

#include "client/screens/Screen.h"
#include "client/util/LobbyRefresh.h"
#include "client/util/LobbyUtil.h"
#include "engine/motion/Timer.h"
#include "records/skins/WalletLobbySkin.h"

#include <string>

struct GameEntry;

class WalletLobby : public Screen {
protected:
    enum class Page { Home, List, Live };

    explicit WalletLobby(const LobbyCalls&);

    virtual void fill(const LobbyNews& first) = 0;  // builds all that is seen
    virtual Page page() const = 0;
    virtual void showList(const LobbyNews&) = 0;  // for news that has `lists`
    virtual void showHome(const LobbyNews&) = 0;
    virtual void showBalance() = 0;        // and the operator's notice
    virtual std::string listName() const;  // of the open list; usually its wallet

    void pageChanged() { refresh.now(); }
    void choose(const GameEntry&, std::string_view fourD);  // enters the game, or offers its tables

    void build() override;
    void shown() override;
    void hidden() override;

private:
    void lobbyDisplay(const Json& first);
    void resume();
    std::optional<LobbyCall> refreshLobby();
    void lobbyUpdate(const Json& reply);
    void callToTreasure();
    bool covered() const { return !parent(); }

    const LobbyCalls& calls;
    LobbyRefresh refresh;
    LobbyUtil totalBalance;
    bool built = false;
    // Checks every tick whether the player may leave his game for a treasure box, since between two automatic spins he
    // may for only one tick.
    Timer treasureWaits{scope(), everyTick, 0, [this] { callToTreasure(); }};
};
