#include "tour/Visit.h"

#include "client/global.h"
#include "client/parameters/Brand.h"
#include "client/parameters/Screens.h"
#include "client/parameters/skins/BrandSkins.h"
#include "client/parameters/skins/TileLobbySkin.h"
#include "client/screens/Screen.h"
#include "engine/ui/Button.h"
#include "engine/ui/TextInput.h"

void Visit::shot(std::string_view moment) {
    if (shots.empty()) return;
    const auto file = shots / (screen + "-" + std::string(moment) + ".png");
    must(window.savePicture(file), "can't write " + file.string());
}

void Visit::login() {
    const Brand& brand = brandOf(global.country);
    must(world.runUntil([&] { return world.screen() == brand.loginId; }, 10), "the login doesn't come");
    world.run(0.1);
    const auto type = [&](bool masked, const char* text) {
        auto* input = dynamic_cast<TextInput*>(world.find([&](Node& node) {
            auto* field = dynamic_cast<TextInput*>(&node);
            return field && field->masked() == masked;
        }));
        must(input, "a field is missing");
        world.stage.tap(*input);
        world.run(0.05);
        world.stage.key({.text = text});
        world.run(0.05);
    };
    type(false, "mira");
    type(true, "mira888");
    world.stage.key({.key = Key::enter});
    must(world.runUntil([&] { return world.screen() == brand.lobbyId; }, 60), "the lobby doesn't come");
    world.run(1);
}

std::vector<Stop> allStops() {
    std::vector<Stop> stops;
    for (const Brand& brand : brands()) {
        if (!brand.skins) continue;
        stops.push_back({std::string(brand.id), std::string(brand.loginId), visitLogin});
        stops.push_back({std::string(brand.id), std::string(brand.lobbyId), visitLobby});
    }
    return stops;
}
