/*
 * Gives the visits their common steps and decides what the tour plays. allStops() pairs each
 * screen with a brand and a visit function, chosen by the brand's skins or by the type of the
 * game's record. On the way to a game login() comes before enter(), which starts from the lobby.
 */
#include "tour/Visit.h"

#include "client/global.h"
#include "client/screens/Login.h"
#include "client/widget/game_header.h"
#include "engine/ui/Picker.h"
#include "records/Brand.h"
#include "records/catalogue.h"
#include "records/skins/BrandSkins.h"
#include "records/skins/TileLobbySkin.h"
#include "records/tables/TableSpec.h"
#include "tour/tiles.h"

#include <algorithm>

void Visit::savePicture(std::string_view moment) {
    if (!notes) return;
    notes->take(moment);
    const auto picture = notes->file(moment, ".png");
    // Without a window the notes are still taken, and only the picture is left out.
    must(!window || window->savePicture(picture), "can't write " + picture.string());
}

void Visit::drawnWithin(int calls) {
    if (!window) return;
    // Has to come before the counters are read, so that they tell of the stage as it is now.
    window->takePicture();
    const int needed = window->counters().drawCalls;
    must(needed <= calls, "it takes " + std::to_string(needed) + " draw calls instead of " + std::to_string(calls));
}

void Visit::sendLogin() {
    must(world.runUntil([&] { return world.find<Login>() != nullptr; }, 10), "the login doesn't open");
    // A login without a picker, or one that doesn't offer `language`, keeps the choice it has.
    if (auto* picker = world.find<Picker>())
        for (int row = 0; row < int(picker->items().size()); ++row)
            if (picker->items()[std::size_t(row)].id == language) picker->select(row);
    world.login("mira", "mira888");
}

void Visit::login() {
    const Brand& brand = brandOf(global.country);
    sendLogin();
    must(world.runUntil([&] { return world.screen() == brand.lobbyId; }, 60), "the lobby doesn't open");
    world.run(1);
}

void Visit::enter() {
    must(enterByTile(world, screen), "its tile can't be reached");
    must(world.runUntil([&] { return world.find<game_header>() != nullptr; }, 60), "it doesn't open");
    // A wrong tile can open a game too, so the header alone doesn't prove that it is the right
    // one.
    must(world.screen() == screen, "its tile leads to " + world.screen());
}

namespace {

auto tourOf(const BrandSkins& skins) {
    // The first skin that is set decides, in this order; a brand with none of the three gets the
    // tile lobby.
    if (skins.roomLobby) return visitRoomLobby;
    if (skins.stackedLobby) return skins.stackedLobby->personalBar ? visitPersonalLobby : visitStackedLobby;
    return skins.tabbedLobby ? visitTabbedLobby : visitTileLobby;
}

// The type of the game's record picks the overload, so a new type needs one here or allStops()
// doesn't compile.
auto tourOf(const boards::BoardSpec&) { return visitBoard; }
auto tourOf(const fourd::FourDSkin&) { return visitFourD; }
auto tourOf(const multiplayer::MultiplayerSpec&) { return visitMultiplayer; }
auto tourOf(const poker::PokerSpec&) { return visitPoker; }
auto tourOf(const slots::SlotSpec&) { return visitSlot; }
auto tourOf(const banker::BankerSpec&) { return visitBanker; }
auto tourOf(const tables::TableSpec& table) { return table.clock ? visitSharedTable : visitTable; }

// The brand at which the tour plays this game. Only some brands have a lottery in their lobby; if the default brand has
// this lottery, the tour plays it there.
std::string brandFor(const GameRecord& game) {
    const auto leads = [&](const Brand& brand) { return brand.skins->fourD() == game.id; };
    if (leads(brandOf(""))) return std::string(brandOf("").id);
    const auto found = std::ranges::find_if(brands(), leads);
    // A game that no brand has as its lottery is played at a brand that lists it.
    return found == brands().end() ? brandListing(game.id) : std::string(found->id);
}

}  // namespace

std::vector<TourStop> allStops(std::string_view wanted) {
    std::vector<TourStop> stops;
    for (const Brand& brand : brands()) {
        // Of all brands with the same screens only the first is played, unless `wanted` names another.
        if (std::ranges::count(stops, brand.loginId, &TourStop::screen) > 0 && brand.id != wanted) continue;
        // If A and B share a login and `wanted` is B, B gets past the check above and A's stop for
        // that login goes. A brand with its own login but an earlier brand's lobby takes over that
        // lobby in the same way.
        std::erase_if(
            stops, [&](const TourStop& stop) { return stop.screen == brand.loginId || stop.screen == brand.lobbyId; });
        stops.push_back({std::string(brand.id), std::string(brand.loginId), visitLogin});
        stops.push_back({std::string(brand.id), std::string(brand.lobbyId), tourOf(*brand.skins)});
    }
    for (const GameRecord& game : catalogue())
        stops.push_back(
            {brandFor(game), std::string(game.id), game.visit([](const auto& spec) { return tourOf(spec); })});
    return stops;
}
