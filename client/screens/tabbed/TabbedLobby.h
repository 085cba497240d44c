// A lobby with tabs. Each tab lists other games on the page, and a tab or a button leads to the live rooms.
#pragma once

#include "client/screens/WalletLobby.h"
#include "client/widget/wallet/Wallets.h"
#include "records/skins/TabbedSkin.h"

class JackPotPane;
class Marquee;
class NavBar;
class Navigator;
class TabbedGames;
class UserBar;

class TabbedLobby : public WalletLobby {
public:
    explicit TabbedLobby(const TabbedSkin&);

private:
    void buildLobby(const LobbyNews& first) override;
    Page page() const override;
    std::string listName() const override { return openList; }
    void showList(const LobbyNews&) override;
    void showHome(const LobbyNews&) override;
    void showBalance() override;
    void shown() override;

    void putPages();
    void putBanner(const std::vector<std::string>& pictures);
    void putButtons();
    void takeFirstNews(const LobbyNews&);
    void openGames();
    void openLiveRooms();
    void showWallet();

    const TabbedSkin& skin;
    std::string openList;
    std::string wallet;  // the wallet whose balance came last; empty: the main one, whose balance the login brings
    Wallets wallets;
    Navigator* nav = nullptr;
    TabbedGames* gameListPage = nullptr;
    NavBar* navBar = nullptr;
    UserBar* userBar = nullptr;
    JackPotPane* jackPotPane = nullptr;
    Marquee* noticeBar = nullptr;
    bool noticeKnown = false;  // whether a reply has brought the notice
    // Whether a reply has brought the jackpot since the lobby was last shown. After each game the lobby reads the
    // jackpot again, since the shown amount stands still while a game is open.
    bool jackpotKnown = false;
};
