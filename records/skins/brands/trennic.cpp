/*
 * Takes a copy of tile::morvath and points its login, lobby, waiting screen and pop-up at this
 * brand's versions, while the remaining fields keep morvath's values.
 */
#include "records/Brand.h"
#include "records/skins/tile.h"

BrandSkins trennicSkins() {
    BrandSkins skins = tile::morvath;
    skins.login = &tile::logintrennicScreen;
    skins.tileLobby = &tile::lobbytrennicScreen;
    skins.wait = &tile::trennicWait;
    skins.popUp = &tile::trennicPopUp;
    return skins;
}

extern const Brand trennicBrand{
    .name = "trennic", .loginSuffix = "TRENNIC", .stagingLoginSuffix = "TRENNIC",
    .loginId = "login_trennic", .lobbyId = "lobby_trennic", .logoFolder = "trennic",
    .endpoints = 8, .agentCodeCount = 6};
