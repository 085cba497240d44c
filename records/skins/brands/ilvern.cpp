#include "records/Brand.h"
#include "records/skins/tile.h"

BrandSkins ilvernSkins() {
    BrandSkins skins = tile::corvelth;
    skins.login = &tile::loginilvernScreen;
    skins.tileLobby = &tile::lobbyilvernScreen;
    skins.header = &tile::ilvernHeader;
    skins.wait = &tile::ilvernWait;
    return skins;
}

extern const Brand ilvernBrand{
    .name = "ilvern",
    .loginId = "login_ilvern", .lobbyId = "lobby_ilvern", .logoFolder = "ilvern"};
