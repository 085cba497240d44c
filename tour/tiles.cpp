/*
 * Walks through a lobby by tapping what is on the stage, and reports false when a step finds
 * nothing to tap. tapGame() takes the kind of lobby from the brand's skins, opens the game's
 * category through the openCategory() for that kind, and turns pages until the game's tile is
 * there; a lobby of rooms has a button for the game instead. enterByTile() goes on from there to a
 * table. goHome() is the way back, and also the first step towards a game in the lobbies that
 * aren't made of tiles.
 */
#include "tour/tiles.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/parameters/gameInfo.h"
#include "client/screens/rooms/JoinPage.h"
#include "client/screens/rooms/RoomHomePage.h"
#include "client/screens/rooms/RoomPage.h"
#include "client/screens/stacked/HomePage.h"
#include "client/screens/tabbed/NavBar.h"
#include "client/widget/ClipButton.h"
#include "client/widget/lobby/multiGamesRoom.h"
#include "client/widget/lobby/p2pTables.h"
#include "engine/ui/List.h"
#include "engine/ui/PopUps.h"
#include "operator/games.h"
#include "operator/wallets.h"
#include "records/Brand.h"
#include "records/fourd/FourDSkin.h"
#include "records/skins/BrandSkins.h"
#include "records/skins/TileLobbySkin.h"

#include <algorithm>

namespace {

// Taps a game's tile on the page that is shown.
bool tapTile(World& world, std::string_view game) {
    const AssetManager& pack = assets.lobbyAssetsManager;
    const std::string big = std::string(bigTileFolder).append(game);
    // A game may be shown with its big picture. Without one, both names stand for the same
    // texture, and the second comparison below changes nothing.
    const Texture picture = pack.texture(game), bigPicture = pack.has(big) ? pack.texture(big) : picture;
    Node* tile = world.find([&](Node& node) {
        const auto* image = dynamic_cast<Image*>(&node);
        return image && (image->texture() == picture || image->texture() == bigPicture);
    });
    while (tile && !dynamic_cast<Button*>(tile)) tile = tile->parent();
    // The picture is only the face of the tile, so the loop above climbs to the button that holds
    // it. It ends with null if there was no picture or no button around it.
    if (!tile || !world.stage.tap(*tile)) return false;
    world.run(0.1);
    return true;
}

const Category* categoryOf(const TileLobbySkin& skin, const standin::Game& game) {
    const std::string list = std::string(game.group) + ".games." + std::string(game.list);
    const auto category = std::ranges::find_if(
        skin.categories, [&](const Category& one) { return std::ranges::count(one.lists, list) > 0; });
    // The pointer leads into the skin's own list. brandListing() reads null as a game that the
    // brand doesn't offer.
    return category == skin.categories.end() ? nullptr : &*category;
}

bool openCategory(World& world, const TileLobbySkin& skin, const standin::Game& game) {
    if (world.find<ListBase>() && !world.tapPicture(skin.back.up.key)) return false;
    const Category* category = categoryOf(skin, game);
    return category && world.tapPicture(category->tile.key);
}

bool openCategory(World& world, const StackedSkin& skin, const standin::Game& game) {
    const auto category = std::ranges::find(skin.home.categories, standin::walletOf(game), &WalletCategory::wallet);
    if (category == skin.home.categories.end() || !goHome(world) || !tapCategory(world, *category)) return false;
    world.run(1);
    return true;
}

bool openCategory(World& world, const TabbedSkin& skin, const standin::Game& game) {
    return goHome(world) && tapTab(world, skin.nav.ofWallets ? standin::walletOf(game) : standin::tabOf(game));
}

bool turnTo(World& world, const PagedGrid& grid, const standin::Game& game) {
    auto* list = world.find<ListBase>();
    // One look per page: with 3 pages, the tile is sought on the shown page and after each of two
    // turns. A third turn follows before the search gives up. Without a list nothing is tapped.
    for (int turns = list ? list->pages() : 0; turns > 0; --turns) {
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
    // Looked up again, because the list may have changed while the world ran.
    const auto* list = world.find<List<GameTable>>();
    // Rows count from 0, so table 5 is taken from row 4, which presumes that the tables are listed
    // by id from 1.
    Node* row = list ? list->row(tourTable - 1) : nullptr;
    if (!row || !world.stage.tap(*row)) return false;
    world.run(0.1);
    return true;
}

// In a lobby of rooms a chip stands for each table.
bool chooseChip(World& world, const List<TableChip>& chips) {
    if (!world.runUntil([&] { return chips.count() > 0; }, 5)) return false;
    world.run(0.1);
    // Unlike chooseTable(), this goes by the table's id and passes over a table that can't be
    // entered. items() and row() share the same index.
    for (int number = 0; number < chips.count(); ++number)
        if (const auto& chip = *chips.items()[std::size_t(number)];
            chip.table.canEnter && chip.table.tableid == std::to_string(tourTable))
            return world.stage.tap(*chips.row(number));
    return false;
}

bool joinTable(World& world) {
    world.run(0.5);
    return world.tap(langTranslate("reconnect")) || world.tap(langTranslate("join"));
}

// The names of the pictures on the buttons that close this brand's pop-ups.
std::vector<std::string_view> waysOut(const BrandSkins& skins) {
    // goHome() tries these in order and stops at the first that can be tapped. A skin must have
    // popUp; the two pages below are optional.
    std::vector keys{bonusArt::close.up.key, skins.popUp->close.up.key};
    if (skins.settingsPage) keys.push_back(skins.settingsPage->page.back.up.key);
    if (skins.profileSettings) keys.push_back(skins.profileSettings->close.up.key);
    return keys;
}

bool atHome(const World& world) {
    const Node* home = world.find<HomePage>();
    // A HomePage counts only at x 0, so one that is still off its place doesn't. Without one, a
    // RoomHomePage counts unless a RoomPage is there too.
    return home ? home->x() == 0 : world.find<RoomHomePage>() && !world.find<RoomPage>();
}

// Meant for lobbies of rooms or of stacked pages: without roomLobby, stackedLobby must be set. A
// tap that fails isn't reported, since goHome() looks again at its next step.
void turnBack(World& world, const BrandSkins& skins) {
    if (skins.roomLobby)
        world.tapPicture(skins.roomLobby->join.page.back.up.key);
    else if (const PersonalBarSkin* bar = skins.stackedLobby->personalBar)
        tapClip(world, bar->kinds);
    else
        world.tap(langTranslate("back"));
}

bool openRoom(World& world, const RoomHomeSkin& home, std::string_view game) {
    for (const RoomColumn& column : home.columns)
        for (const RoomGame& one : column.games)
            if (one.gameid == game) return goHome(world) && world.tapPicture(one.button.key);
    return false;
}

bool tapGame(World& world, const standin::Game& game) {
    const BrandSkins& skins = *brandOf(global.country).skins;
    if (skins.roomLobby) return openRoom(world, skins.roomLobby->home, game.id);
    if (const auto* lobby = skins.stackedLobby)
        return openCategory(world, *lobby, game) && turnTo(world, lobby->games.list, game);
    if (const auto* lobby = skins.tabbedLobby)
        return openCategory(world, *lobby, game) && turnTo(world, lobby->list, game);
    if (const auto* lobby = skins.tileLobby)
        return openCategory(world, *lobby, game) && turnTo(world, lobby->list, game);
    return false;
}

}  // namespace

bool tapClip(World& world, const ClipArt& art) {
    Node* button = world.find([&](Node& node) {
        const auto* one = dynamic_cast<ClipButton*>(&node);
        return one && one->art.prefix == art.prefix;
    });
    if (!button || !world.stage.tap(*button)) return false;
    world.run(0.1);
    return true;
}

bool tapCategory(World& world, const WalletCategory& category) {
    return category.poster ? tapClip(world, category.poster) : world.tapPicture(category.button.key);
}

std::string brandListing(std::string_view game) {
    const char* usual = "tolvane_my_kiosk";
    const standin::Game* listed = standin::gameOf(game);
    return !listed || categoryOf(*brandOf(usual).skins->tileLobby, *listed) ? usual : "harnock";
}

// The game must be one that standin::gameOf() knows, because its result is dereferenced.
bool showTables(World& world, std::string_view game) { return tapGame(world, *standin::gameOf(game)); }

bool enterByTile(World& world, std::string_view game) {
    const standin::Game* listed = standin::gameOf(game);
    // The same tile opens all lotteries.
    const standin::Game& wanted = listed ? *listed : *standin::gameOf(fourd::gameId);
    if (wanted.type == "singleplayer") return tapGame(world, wanted);
    // After showTables() the list of this game's tables is already open, and the tile must not be
    // sought again.
    const bool choosing = gameInfo.gameid == game && (world.find<p2pTables>() || world.find<List<GameTable>>());
    if (!choosing && !tapGame(world, wanted)) return false;
    if (const auto* chips = world.find<List<TableChip>>()) return chooseChip(world, *chips);
    return world.find<p2pTables>() ? joinTable(world) : chooseTable(world);
}

bool tapTab(World& world, std::string_view list) {
    const auto* bar = world.find<NavBar>();
    Node* tab = bar ? bar->tabOf(list) : nullptr;
    if (!tab || !world.stage.tap(*tab)) return false;
    world.run(0.5);
    return true;
}

bool goHome(World& world) {
    const BrandSkins& skins = *brandOf(global.country).skins;
    if (skins.tileLobby) return true;
    // Each step tries to undo one layer, pop-ups before pages. The pauses of 0.6 seconds add up to
    // at most 48 seconds in 80 steps; then it gives up.
    for (int steps = 0; steps < 80; ++steps) {
        if (!PopUps::of(world.stage).empty() || world.find<p2pTables>() || world.find<multiGamesRoom>()) {
            if (world.tap("OK")) continue;
            for (const std::string_view key : waysOut(skins))
                if (world.tapPicture(key)) break;
        } else if (skins.tabbedLobby) {
            const auto tabs = skins.tabbedLobby->nav.tabs;
            return tapTab(world, tabs.back().list) && tapTab(world, tabs.front().list);
        } else if (atHome(world)) {
            return true;
        } else {
            turnBack(world, skins);
        }
        world.run(0.6);
    }
    return false;
}
