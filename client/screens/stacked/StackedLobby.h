// A lobby with a fixed bar and several pages. From the home page, the games of a wallet or the live rooms slide in.
#pragma once

#include "client/screens/WalletLobby.h"
#include "engine/display/Image.h"
#include "engine/motion/Timer.h"
#include "records/skins/StackedSkin.h"

class GameListPage;
class HomePage;
class LobbyBar;
class PageStack;

class StackedLobby : public WalletLobby {
public:
    explicit StackedLobby(const StackedSkin&);

private:
    void buildLobby(const LobbyNews& first) override;
    Page page() const override;
    void showList(const LobbyNews&) override;
    void showHome(const LobbyNews&) override;
    void showBalance() override;

    void addPages(const LobbyNews& first);
    void goHome();
    void screenChange();

    const StackedSkin& skin;
    Timer tickTimer;
    Image* background = nullptr;
    PageStack* snav = nullptr;
    LobbyBar* mainUI = nullptr;
    HomePage* homePage = nullptr;
    GameListPage* gameListPage = nullptr;
};
