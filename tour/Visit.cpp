#include "tour/Visit.h"

#include "client/global.h"
#include "client/screens/Screen.h"
#include "client/widget/game_header.h"
#include "records/Brand.h"
#include "records/catalogue.h"
#include "records/Screens.h"
#include "records/skins/BrandSkins.h"
#include "records/skins/TileLobbySkin.h"
#include "tour/tiles.h"

void Visit::shot(std::string_view moment) {
    if (!window || shots.empty()) return;
    const auto file = shots / (screen + "-" + std::string(moment) + ".png");
    must(window->savePicture(file), "can't write " + file.string());
}

void Visit::drawnWithin(int calls) {
    if (!window) return;
    window->picture();
    const int needed = window->counters().drawCalls;
    must(needed <= calls, "it takes " + std::to_string(needed) + " draw calls instead of " + std::to_string(calls));
}

void Visit::login() {
    const Brand& brand = brandOf(global.country);
    world.login("mira", "mira888");
    must(world.runUntil([&] { return world.screen() == brand.lobbyId; }, 60), "the lobby doesn't come");
    world.run(1);
}

void Visit::enter() {
    must(enterByTile(world, screen), "its tile can't be reached");
    must(world.runUntil([&] { return world.find<game_header>() != nullptr; }, 60), "it doesn't open");
}

namespace {

auto tourOf(const slots::SlotSpec&) { return visitSlot; }
auto tourOf(const tables::TableSpec&) { return visitTable; }

}  // namespace

std::vector<Stop> allStops() {
    std::vector<Stop> stops;
    for (const Brand& brand : brands()) {
        if (!brand.skins) continue;
        stops.push_back({std::string(brand.id), std::string(brand.loginId), visitLogin});
        stops.push_back({std::string(brand.id), std::string(brand.lobbyId), visitLobby});
    }
    for (const GameRecord& game : catalogue())
        stops.push_back(
            {"tolvane_my_kiosk", std::string(game.id), game.visit([](const auto& spec) { return tourOf(spec); })});
    return stops;
}
