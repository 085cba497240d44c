#include "tour/tiles.h"

#include "client/assets.h"
#include "client/global.h"
#include "engine/ui/List.h"
#include "operator/games.h"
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

bool enterFrom(World& world, const TileLobbySkin& skin, const standin::Game& game) {
    if (!openCategory(world, skin, game)) return false;
    auto* list = world.find<ListBase>();
    for (int pages = list ? list->pages() : 0; pages > 0; --pages) {
        if (tapTile(world, game.id)) return true;
        if (!world.tapPicture(skin.right.up.key)) return false;
        world.run(1.1);
    }
    return false;
}

}  // namespace

bool enterByTile(World& world, std::string_view game) {
    return enterFrom(world, *brandOf(global.country).skins->tileLobby, *standin::gameOf(game));
}
