/*
 * Starts from a copy of tile::corvelth and repoints the login, lobby and waiting screen, so the
 * shared skins stay as they are.
 */
#include "records/Brand.h"
#include "records/skins/tile.h"

BrandSkins pordaneSkins() {
    BrandSkins skins = tile::corvelth;
    skins.login = &tile::loginpordaneScreen;
    skins.tileLobby = &tile::lobbypordaneScreen;
    skins.wait = &tile::pordaneWait;
    return skins;
}

extern const Brand pordaneBrand{
    .name = "pordane", .stagingLoginSuffix = "company",
    .loginId = "login_pordane", .lobbyId = "lobby_pordane", .logoFolder = "pordane", .agentCodeCount = 5};
