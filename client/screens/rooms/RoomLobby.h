// The lobby of games between players: their buttons, and pages with the ways to a table that come up over them.
#pragma once

#include "client/screens/WalletLobby.h"
#include "records/skins/RoomLobbySkin.h"

class RoomHomePage;

class RoomLobby : public WalletLobby {
public:
    explicit RoomLobby(const RoomLobbySkin&);

private:
    void fill(const LobbyNews& first) override;
    Page page() const override { return Page::List; }  // whichever is seen: the one list is the home page's
    void showList(const LobbyNews&) override;
    void showHome(const LobbyNews&) override {}
    void showBalance() override;

    const RoomLobbySkin& skin;
    RoomHomePage* homePage = nullptr;
};
