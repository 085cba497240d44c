// The base class of all lobbies except `TileLobby`. It sends the first request and the polls, which go on while a game
// is open. It also plays the music, and passes each reply to the page concerned.
#pragma once

#include "client/Screen.h"
#include "client/util/LobbyRefresh.h"
#include "client/util/LobbyUtil.h"
#include "engine/motion/Timer.h"
#include "records/skins/WalletLobbySkin.h"

#include <string>

struct GameEntry;

class WalletLobby : public Screen {
protected:
    enum class Page { Home, List, Live };

    explicit WalletLobby(const LobbyRequests&);

    virtual void buildLobby(const LobbyNews& first) = 0;  // builds everything that the lobby shows
    virtual Page page() const = 0;
    virtual void showList(const LobbyNews&) = 0;  // called with news that has `games`
    virtual void showHome(const LobbyNews&) = 0;
    virtual void showBalance() = 0;        // in some lobbies also shows the operator's notice
    virtual std::string listName() const;  // the name of the open list; usually that of its wallet

    void pageChanged() { refresh.now(); }
    void choose(const GameEntry&, std::string_view fourD);  // enters the game, or offers its tables

    void build() override;
    void shown() override;
    void hidden() override;

private:
    void lobbyDisplay(const Json& first);
    void resume();
    std::optional<LobbyRequest> nextRequest();
    void lobbyUpdate(const Json& reply);
    void callToTreasure();
    bool covered() const { return !parent(); }

    const LobbyRequests& requests;
    LobbyRefresh refresh;
    LobbyUtil totalBalance;
    bool built = false;
    // Checks in every tick whether the player may be taken out of his game to a treasure box: between two automatic
    // spins that is possible for only one tick.
    Timer treasureTimer{scope(), everyTick, 0, [this] { callToTreasure(); }};
};
