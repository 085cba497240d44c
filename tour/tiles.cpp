#include "tour/tiles.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/screens/stacked/HomePage.h"
#include "client/widget/lobby/multiGamesRoom.h"
#include "client/widget/lobby/p2pTables.h"
#include "engine/ui/List.h"
#include "engine/ui/PopUps.h"
#include "operator/games.h"
#include "operator/wallets.h"
#include "records/Brand.h"
#include "records/skins/BrandSkins.h"
#include "records/skins/TileLobbySkin.h"

#include <algorithm>

namespace {

// On the page that is shown.
bool tapTile(World& world, std::string_view game) {
    const Texture picture = assets.lobbyAssetsManager.texture(game);
    Node* tile = world.find([&](Node& node) {
        const auto* image = dynamic_cast<Image*>(&node);
        return image && image->texture() == picture;
    });
    while (tile && !dynamic_cast<Button*>(tile)) tile = tile->parent();
    if (!tile || !world.stage.tap(*tile)) return false;
    world.run(0.1);
    return true;
}

bool openCategory(World& world, const TileLobbySkin& skin, const standin::Game& game) {
    if (world.find<ListBase>() && !world.tapPicture(skin.back.up.key)) return false;
    const std::string list = std::string(game.group) + ".games." + std::string(game.list);
    const auto category = std::ranges::find_if(
        skin.categories, [&](const Category& one) { return std::ranges::count(one.lists, list) > 0; });
    return category != skin.categories.end() && world.tapPicture(category->tile.key);
}

bool openCategory(World& world, const StackedSkin& skin, const standin::Game& game) {
    const auto category = std::ranges::find(skin.home.categories, standin::walletOf(game), &WalletCategory::wallet);
    if (category == skin.home.categories.end() || !goHome(world) || !world.tapPicture(category->button.key))
        return false;
    world.run(1);
    return true;
}

bool turnTo(World& world, const PagedGrid& grid, const standin::Game& game) {
    auto* list = world.find<ListBase>();
    for (int pages = list ? list->pages() : 0; pages > 0; --pages) {
        if (tapTile(world, game.id)) return true;
        if (!world.tapPicture(grid.next.up.key)) return false;
        world.run(grid.seconds + 0.1);
    }
    return false;
}

bool chooseTable(World& world) {
    const auto listed = [&] {
        const auto* list = world.find<List<GameTable>>();
        return list && list->count() >= tourTable;
    };
    if (!world.runUntil(listed, 5)) return false;
    world.run(0.1);
    const auto* list = world.find<List<GameTable>>();
    Node* row = list ? list->row(tourTable - 1) : nullptr;
    if (!row || !world.stage.tap(*row)) return false;
    world.run(0.1);
    return true;
}

bool tapGame(World& world, const standin::Game& game) {
    const BrandSkins& skins = *brandOf(global.country).skins;
    if (const auto* lobby = skins.stackedLobby)
        return openCategory(world, *lobby, game) && turnTo(world, lobby->games.list, game);
    return openCategory(world, *skins.tileLobby, game) && turnTo(world, skins.tileLobby->list, game);
}

}  // namespace

bool enterByTile(World& world, std::string_view game) {
    const standin::Game& wanted = *standin::gameOf(game);
    return tapGame(world, wanted) && (wanted.type != "syncres" || chooseTable(world));
}

bool goHome(World& world) {
    const BrandSkins& skins = *brandOf(global.country).skins;
    if (!skins.stackedLobby) return true;
    for (int steps = 0; steps < 80; ++steps) {
        if (!PopUps::of(world.stage).empty() || world.find<p2pTables>() || world.find<multiGamesRoom>()) {
            if (!world.tap("OK") && !world.tapPicture(bonusArt::close.up.key))
                world.tapPicture(skins.popUp->close.up.key);
        } else if (Node* home = world.find<HomePage>(); home && home->x() == 0) {
            return true;
        } else {
            world.tap(langTranslate("back"));
        }
        world.run(0.6);
    }
    return false;
}
