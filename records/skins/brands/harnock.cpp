#include "records/Brand.h"
#include "records/skins/tile.h"

BrandSkins harnockSkins() {
    BrandSkins skins = tile::tolvane;
    skins.login = &tile::loginharnockScreen;
    skins.tileLobby = &tile::lobbyharnockScreen;
    return skins;
}

extern const Brand harnockBrand{
    .name = "harnock", .stagingLoginSuffix = "company",
    .loginId = "login_harnock", .lobbyId = "lobby_harnock", .logoFolder = "harnock",
    .logoAtStart = true, .agentCodeCount = 8};
