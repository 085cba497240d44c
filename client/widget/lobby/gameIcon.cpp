#include "client/widget/lobby/gameIcon.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/widget/put.h"
#include "records/skins/TileLobbySkin.h"

namespace {

constexpr GameTileSkin tile;
constexpr Money meterStep = 2;

}  // namespace

GameItem::GameItem(const Json& entry) : GameEntry(entry) {
    onlineUsers = 0;  // its tile shows none
    const Money amount = numberOf(field(entry, "progjp", "b"));
    if (status == "active" && amount > 0) jackpot = RunningMeter(amount, meterStep);
}

void gameIcon::show(const List<GameItem>::Item& item) {
    game = item;
    jackpotTxt = nullptr;
    if (picture) picture->dispose();
    picture = &make<Node>();
    picture->at((width() - tile.size.width) / 2, (height() - tile.size.height) / 2);
    picture->touchable(false);

    auto& hero = picture->make<Image>(assets.lobbyAssetsManager.texture(game->gameid));
    if (game->status != "active") {
        hero.tone({.saturation = -1});
        put(*picture, {game->status == "maintenance" ? tile.maintenance : tile.comingSoon, tile.badge});
    }
    if (game->jackpot) {
        put(*picture, tile.jackpot);
        jackpotTxt = &put(*picture, tile.amount);
        jackpotLoop();
    }
}

void gameIcon::jackpotLoop() {
    if (jackpotTxt) jackpotTxt->text(shownMoney(game->jackpot->shown()));
}
