/*
 * Builds the lobby from the first reply and then steers between two pages in `nav`, the game list
 * and the live rooms. A tab change opens one of them; for a list, openList takes the tab's name
 * and the page waits under a spinner until showList() brings the reply. The flags noticeKnown and
 * jackpotKnown decide what takeFirstNews() still accepts from a reply. Most of the pointers are
 * null until buildLobby() has run.
 */
#include "client/screens/tabbed/TabbedLobby.h"

#include "client/global.h"
#include "client/parameters/lobbyInfo.h"
#include "client/screens/tabbed/JackPotPane.h"
#include "client/screens/tabbed/NavBar.h"
#include "client/screens/tabbed/TabbedGames.h"
#include "client/screens/tabbed/UserBar.h"
#include "client/widget/ClipButton.h"
#include "client/widget/gameSetting.h"
#include "client/widget/lobby/Banner.h"
#include "client/widget/lobby/LiveRooms.h"
#include "client/widget/Marquee.h"
#include "client/widget/put.h"
#include "engine/display/Stage.h"
#include "engine/ui/Navigator.h"

namespace {

constexpr char liveRoom[] = "liveroom";

}  // namespace

TabbedLobby::TabbedLobby(const TabbedSkin& skin) : WalletLobby(skin.requests), skin(skin), wallets(scope()) {}

void TabbedLobby::buildLobby(const LobbyNews& first) {
    put(*this, skin.background, {0, 0, Stage::size.width, Stage::size.height});
    for (const Placed& ornament : skin.ornaments) put(*this, ornament);
    putPages();
    if (skin.banner.picture) putBanner(first.banners.value_or(std::vector<std::string>()));
    navBar = &make<NavBar>(skin.nav, first.wallets);
    if (skin.logo) put(*this, skin.logo, skin.logoAt, scope().clock());
    putButtons();
    jackPotPane = &make<JackPotPane>(skin.jackpot);
    if (skin.notice.frame) put(*this, skin.notice.frame, skin.notice.frameAt);
    noticeBar = &make<Marquee>(skin.notice);
    shrinkToBox(put(*this, skin.version, langTranslate("version") + " = " + global.version));

    // These calls use the notice bar, the jackpot pane, the navigator, the tabs and the user bar,
    // so they must follow the creation of all five.
    takeFirstNews(first);
    openGames();
    // Without wallet tabs the first reply already fills the list. With them the page waits for the
    // selected wallet's own list, unless no wallet gave a tab.
    if (!skin.nav.ofWallets)
        gameListPage->updateGameList(first);
    else if (!openList.empty())
        gameListPage->showLoading();
    navBar->changed.connect(scope(), [this] {
        if (skin.clicks) clickSound();
        // An empty name means the tab of the live rooms, which needs neither a new openList nor a
        // spinner.
        if (navBar->selected().empty()) return openLiveRooms();
        openGames();
        gameListPage->showLoading();
        pageChanged();
    });
}

void TabbedLobby::putPages() {
    nav = &make<Navigator>();
    auto games = std::make_unique<TabbedGames>(skin);
    // The plain pointer is taken before the move below, which hands the page to the navigator and
    // leaves `games` null.
    gameListPage = games.get();
    gameListPage->chosen.connect(scope(), [this](const GameEntry& game) { choose(game, skin.fourD); });
    nav->add(TabbedGames::NAME, std::move(games));
    nav->add(liveRoom, std::make_unique<LiveRooms>(skin.rooms));
}

void TabbedLobby::putBanner(const std::vector<std::string>& pictures) {
    if (pictures.empty()) {
        put(*this, skin.banner);
        return;
    }
    auto& banner = make<Banner>(Size{skin.banner.picture.size.width, skin.banner.picture.size.height});
    banner.at(skin.banner.at.x, skin.banner.at.y);
    banner.outSideDot();
    banner.update(pictures);
}

void TabbedLobby::putButtons() {
    const Click click = skin.clicks ? Click::heard : Click::silent;
    putButton(
        *this, skin.settings, [this] { gameSetting::open(*this, skin.settingsPopUp, true); }, click);
    if (skin.sound)
        putButton(
            *this, skin.sound, [this] { gameSetting::open(*this, nullptr, false); }, click);
    if (skin.topUp.clip) putPausingButton(*this, skin.topUp, [this] { LobbyUtil::topUp(*this); });
    const auto live = [this] {
        // Leaves selected() empty, as it also is for a live tab.
        navBar->deselect();
        openLiveRooms();
    };
    if (skin.live && lobbyInfo.showLiveC) putButton(*this, skin.live, live, click);

    userBar = &make<UserBar>(skin.user);
    userBar->btnWallet.tapped.connect(scope(), [this] {
        if (skin.clicks) clickSound();
        showWallet();
    });
}

// ---- pages

// If each tab is a wallet, the player can open his wallets from every page. Otherwise only the wallets of outside
// platforms can be opened, and only from the page of the live rooms.
void TabbedLobby::openGames() {
    nav->show(TabbedGames::NAME);
    openList = navBar->selected();
    userBar->btnWallet.touchable(skin.nav.ofWallets && lobbyInfo.multiwallet);
    if (!skin.nav.ofWallets) return;
    // showList() later copies this name into `wallet`, so the user bar keeps the earlier wallet
    // until a list arrives.
    lobbyInfo.gameCat = openList;
    gameListPage->changeCat();
}

void TabbedLobby::openLiveRooms() {
    if (!skin.nav.ofWallets) userBar->btnWallet.touchable(true);
    showWallet();
    nav->show(liveRoom);
}

void TabbedLobby::showWallet() { skin.nav.ofWallets ? wallets.show() : wallets.showLive(); }

WalletLobby::Page TabbedLobby::page() const { return nav->shownId() == liveRoom ? Page::Live : Page::List; }

void TabbedLobby::shown() {
    // There is no list page until buildLobby() has run, hence the test.
    if (gameListPage) gameListPage->showLoading();
    jackpotKnown = false;
    WalletLobby::shown();
}

// ---- replies

// Takes the notice from the first accepted reply, and the jackpot from the first reply that states it.
void TabbedLobby::takeFirstNews(const LobbyNews& news) {
    if (!news.accepted) return;
    if (!std::exchange(noticeKnown, true)) noticeBar->text(news.notice);
    // If the first reply has no jackpot, nothing changes and the flag stays false. A second one
    // with 5000 sets the target, and a third with 6000 is then ignored here, until shown() clears
    // the flag.
    if (!jackpotKnown) jackPotPane->update(news.jackpot);
    jackpotKnown = jackpotKnown || news.jackpot;
}

void TabbedLobby::showList(const LobbyNews& news) {
    // Must come before showBalance(), which reads `wallet` for the user bar.
    wallet = lobbyInfo.gameCat;
    showBalance();
    gameListPage->updateGameList(news);
    takeFirstNews(news);
}

// Passes on every amount whatever jackpotKnown says, and leaves that flag alone.
void TabbedLobby::showHome(const LobbyNews& news) { jackPotPane->update(news.jackpot); }

void TabbedLobby::showBalance() {
    userBar->update(page() == Page::Live ? "" : wallet);  // live rooms belong to no single wallet
    // showList() gets here before takeFirstNews(), so if its reply is the first accepted one, the
    // notice in that reply replaces this text.
    if (skin.noticeFollows) noticeBar->text(global.notice);
}
