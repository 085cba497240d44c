/*
 * Shows a wallet's games: `open` names the wallet, `shown` waits behind a spinner, and
 * `updateGameList` ends the wait.
 */
#include "client/screens/stacked/GameListPage.h"

#include "client/widget/popUp.h"
#include "client/widget/put.h"

#include <utility>

GameListPage::GameListPage(const GameListSkin& skin)
    : BaseListPage(skin.head, skin.ornaments),
      skin(skin),
      stand(make<Node>()),
      games(make<PagedTileList<ListedGame>>(skin.list, [&skin] { return std::make_unique<GameIconItem>(skin.tile); })) {
    const auto& [x, y, width, height] = skin.list.at;
    if (skin.stand)
        put(stand, {skin.stand, {x + (width - skin.stand.size.width) / 2, y + height / 2 + 4 - standMiddle}});
    stand.touchable(false);
    games.list().tapped.connect(scope(), [this](const auto& game) { chosen(*game); });
}

void GameListPage::open(const WalletCategory& category) {
    title(category.title);
    // Another wallet's old tiles are dropped at once, while reopening the same wallet keeps them.
    // `wallet` is a view, so the category's text must outlive it.
    if (std::exchange(wallet, category.wallet) != category.wallet) games.fill({});
}

void GameListPage::shown() {
    jackpots.comeBack();
    games.visible(false);
    stand.visible(false);
    createLoadingMc(*this, skin.spinner);
}

void GameListPage::updateGameList(const std::vector<GameEntry>& entries) {
    removeLoadingMC(*this);
    games.visible(true);
    // The stand belongs to a lone game. It counts the entries received, before `listed` turns them
    // into tiles.
    stand.visible(entries.size() == 1);
    games.fill(GameIconItem::listed(entries, jackpots));
}
