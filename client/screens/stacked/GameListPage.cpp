#include "client/screens/stacked/GameListPage.h"

#include "client/widget/popUp.h"

#include <utility>

GameListPage::GameListPage(const GameListSkin& skin)
    : BaseListPage(skin.head, skin.ornaments),
      skin(skin),
      games(make<PagedTileList<ListedGame>>(skin.list, [&skin] { return std::make_unique<GameIconItem>(skin.tile); })) {
    games.list().tapped.connect(scope(), [this](const auto& game) { chosen(*game); });
}

void GameListPage::open(const WalletCategory& category) {
    title(category.title);
    if (std::exchange(wallet, category.wallet) != category.wallet) games.fill({});
}

void GameListPage::shown() {
    games.visible(false);
    createLoadingMc(*this, skin.spinner);
}

void GameListPage::updateGameList(const std::vector<GameEntry>& entries) {
    removeLoadingMC(*this);
    games.visible(true);
    games.fill(GameIconItem::listed(entries));
}
