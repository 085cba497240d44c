/*
 * Shows a game as a tile whose content is built anew for each game that the list assigns to it.
 * The jackpot meter isn't owned by the tile: GameItem gets a pointer to it from GameMeters, and
 * jackpotLoop only reads the present amount.
 */
#include "client/widget/lobby/gameIcon.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/widget/put.h"
#include "records/skins/TileLobbySkin.h"

namespace {

constexpr GameTileSkin tile;

}  // namespace

GameItem::GameItem(const GameEntry& entry, GameMeters& meters) : GameEntry(entry) {
    onlineUsers = 0;  // the game's tile shows no players
    if (jackpot.value_or(0) > 0) meter = meters.update(entry);
}

void gameIcon::show(const List<GameItem>::Item& item) {
    game = item;
    // The text is a child of the picture that is disposed of next. Without this, jackpotLoop would
    // write to it after the tile has passed to a game without a jackpot.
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
    if (game->meter) {
        put(*picture, tile.jackpot);
        jackpotTxt = &put(*picture, tile.amount);
        jackpotLoop();
    }
}

void gameIcon::jackpotLoop() {
    if (jackpotTxt) showFitted(*jackpotTxt, tile.amount, shownMoney(game->meter->shown()));
}
