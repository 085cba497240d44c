/*
 * Turns an id into the screen to show. Games are searched first, then the login and lobby ids of
 * the brands, and the record that is found supplies the new screen's settings.
 */
#include "client/screens/Screen.h"

#include "client/screens/casino/BetTable.h"
#include "client/screens/Login.h"
#include "client/screens/slot/screenOf.h"
#include "client/screens/TileLobby.h"
#include "records/Brand.h"
#include "records/catalogue.h"
#include "records/skins/BrandSkins.h"

namespace {

std::unique_ptr<Screen> screenOf(const tables::TableSpec& spec) { return std::make_unique<tables::BetTable>(spec); }

const Brand* brandWith(std::string_view screen) {
    // Brands without skins are passed over, so makeScreen may follow `skins` unchecked. The first
    // match wins.
    for (const Brand& brand : brands())
        if (brand.skins && (brand.loginId == screen || brand.lobbyId == screen)) return &brand;
    return nullptr;
}

}  // namespace

bool isBuilt(std::string_view id) { return findGame(id) || brandWith(id); }

std::unique_ptr<Screen> makeScreen(std::string_view id) {
    if (const GameRecord* game = findGame(id)) return game->visit([](const auto& spec) { return screenOf(spec); });
    const Brand* brand = brandWith(id);
    if (!brand) return nullptr;
    if (id == brand->loginId) return std::make_unique<Login>(*brand->skins->login);
    return std::make_unique<TileLobby>(*brand->skins->tileLobby);
}
