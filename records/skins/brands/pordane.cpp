#include "records/Brand.h"
#include "records/skins/tile.h"

BrandSkins pordaneSkins() {
    BrandSkins skins = tile::corvelth;
    skins.login = &tile::pordaneLogin;
    skins.tileLobby = &tile::pordaneLobby;
    skins.wait = &tile::pordaneWait;
    return skins;
}

extern const Brand pordaneBrand{
    .name = "pordane", .stagingLoginSuffix = "company",
    .loginId = "login_pordane", .lobbyId = "lobby_pordane", .logoFolder = "pordane", .agentCodes = 5};
