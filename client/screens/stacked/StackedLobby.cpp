/*
 * Joins the bar and the sliding pages to the polling of `WalletLobby`. Taps on a page or the bar
 * arrive as signals, which push or pop pages on `snav`; its own signals then tell the base class
 * and the bar about the turn. News comes back through `showList`, `showHome` and `showBalance`,
 * which hand it to the page or the bar. `lobbyInfo.gameCat` holds the chosen wallet and is shared
 * with the bar.
 */
#include "client/screens/stacked/StackedLobby.h"

#include "client/assets.h"
#include "client/Enviroment.h"
#include "client/parameters/lobbyInfo.h"
#include "client/screens/stacked/GameListPage.h"
#include "client/screens/stacked/HomePage.h"
#include "client/screens/stacked/LiveRoomPage.h"
#include "client/screens/stacked/MainUI.h"
#include "client/screens/stacked/PersonalBar.h"
#include "client/widget/put.h"
#include "engine/display/Stage.h"
#include "engine/ui/PageStack.h"
#include "records/skins/BrandSkins.h"

#include <algorithm>

// The timer's handler uses `homePage`, which is null until `buildLobby` has run. That is why the
// timer isn't started here.
StackedLobby::StackedLobby(const StackedSkin& skin)
    : WalletLobby(skin.requests),
      skin(skin),
      tickTimer(
          scope(), everyTick, 0, [this] { homePage->tick(); }, Fn{}, this) {}

void StackedLobby::buildLobby(const LobbyNews& first) {
    background = &put(*this, skin.home.background, {0, 0, Stage::size.width, Stage::size.height});
    snav = &make<PageStack>(Stage::size.width);
    if (skin.personalBar)
        mainUI = &make<PersonalBar>(*skin.personalBar);
    else
        // The bar is made before the pages: a page may open a promotion at once, which must lie above the wallets that
        // the bar shows.
        mainUI = &make<MainUI>(skin);
    // The bar was made first, so the pages are raised only where the skin doesn't want the bar
    // above them.
    if (!skin.bar.overPages) snav->raise();
    addPages(first);

    mainUI->liveChosen.connect(scope(), [this] { snav->push(LiveRoomPage::NAME); });
    mainUI->homeChosen.connect(scope(), [this] { snav->pop(); });  // unlike `goHome`, this keeps `gameCat`
    snav->turning.connect(scope(), [this] { pageChanged(); });
    snav->changed.connect(scope(), [this] { screenChange(); });
    // Started last, when the home page that it ticks exists.
    tickTimer.start();
}

void StackedLobby::addPages(const LobbyNews& first) {
    const auto promotions = Enviroment::brand().skins->promotions;
    homePage = &snav->addPage(HomePage::NAME, std::make_unique<HomePage>(skin.home, promotions, first));
    homePage->liveChosen.connect(scope(), [this] { snav->push(LiveRoomPage::NAME); });
    homePage->categoryChosen.connect(scope(), [this](const WalletCategory& category) {
        if (snav->sliding()) return;  // a second finger has chosen another category
        // The wallet is set before the push, so that the handlers of the turn already find the new
        // one. `gameListPage` is set further down, but is read only when a category is chosen.
        lobbyInfo.gameCat = category.wallet;
        gameListPage->open(category);
        snav->push(GameListPage::NAME);
    });

    gameListPage = &snav->addPage(GameListPage::NAME, std::make_unique<GameListPage>(skin.games));
    gameListPage->complete.connect(scope(), [this] { goHome(); });
    gameListPage->chosen.connect(scope(), [this](const GameEntry& game) { choose(game, skin.games.fourD); });

    // Without a live skin the page isn't added, so `roomsPage` and its way back don't exist
    // either.
    if (!skin.live) return;
    auto& roomsPage = snav->addPage(LiveRoomPage::NAME, std::make_unique<LiveRoomPage>(*skin.live));
    roomsPage.complete.connect(scope(), [this] { goHome(); });
}

void StackedLobby::goHome() {
    // Cleared before the pop, so that the turn back already counts as having no wallet open.
    lobbyInfo.gameCat.clear();
    snav->pop();
}

void StackedLobby::screenChange() {
    mainUI->pageChanged(page() == Page::Home, page() == Page::Live);
    // The live rooms have no background of their own here and keep the one of the page before.
    if (page() == Page::Live) return;
    background->texture(texture(page() == Page::Home ? skin.home.background : skin.games.background));
}

WalletLobby::Page StackedLobby::page() const {
    const std::string& id = snav->activeId();
    // An id that is neither the home page's nor the list's counts as the live rooms.
    return id == HomePage::NAME ? Page::Home : id == GameListPage::NAME ? Page::List : Page::Live;
}

void StackedLobby::showList(const LobbyNews& news) {
    // The list is copied because the news is constant and sorting changes the order. `news.games`
    // must hold a list. The sort is stable, so games with equal `seq` stay in the server's order.
    std::vector<GameEntry> games = *news.games;
    if (skin.games.sortsBySeq) std::ranges::stable_sort(games, {}, &GameEntry::seq);
    gameListPage->updateGameList(games);
}

void StackedLobby::showHome(const LobbyNews& news) { homePage->update(news); }
void StackedLobby::showBalance() { mainUI->update(); }
