// The lobby of games between players: a button for each game, and pages that lead to a table and cover the buttons.
#pragma once

#include "client/screens/WalletLobby.h"
#include "records/skins/RoomLobbySkin.h"

class RoomHomePage;

class RoomLobby : public WalletLobby {
public:
    explicit RoomLobby(const RoomLobbySkin&);

private:
    void buildLobby(const LobbyNews& first) override;
    // The lobby keeps requesting its list of games, whichever page is open.
    Page page() const override { return Page::List; }
    void showList(const LobbyNews&) override;
    void showHome(const LobbyNews&) override {}
    void showBalance() override;

    const RoomLobbySkin& skin;
    RoomHomePage* homePage = nullptr;
};
