/*
 * Lists the games as tiles and passes a tapped one on through `chosen`; showLoading() puts up a
 * spinner, which updateGameList() removes before it refills the list.
 */
#include "client/screens/tabbed/TabbedGames.h"

#include "client/widget/popUp.h"

#include <utility>

TabbedGames::TabbedGames(const TabbedSkin& skin)
    : skin(skin),
      games(make<PagedTileList<ListedGame>>(skin.list, [&skin] { return std::make_unique<GameIconItem>(skin.tile); })) {
    games.list().tapped.connect(scope(), [this](const auto& game) { chosen(*game); });
    games.showArrows();
}

void TabbedGames::showLoading() {
    jackpots.comeBack();
    createLoadingMc(*this, skin.spinner);
}

void TabbedGames::changeCat() {
    catChanged = true;
    games.visible(false);
}

void TabbedGames::updateGameList(const LobbyNews& news) {
    removeLoadingMC(*this);
    games.visible(true);
    if (!news.accepted || !news.games) return;
    // The flag is cleared only after the early return, so a refused reply leaves the jump to the
    // first page to the next good one.
    if (std::exchange(catChanged, false)) games.list().position(0);
    games.fill(GameIconItem::listed(*news.games, jackpots));
}
