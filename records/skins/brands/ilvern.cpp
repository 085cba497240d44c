#include "records/Brand.h"
#include "records/skins/tile.h"

BrandSkins ilvernSkins() {
    BrandSkins skins = tile::corvelth;
    skins.login = &tile::ilvernLogin;
    skins.tileLobby = &tile::ilvernLobby;
    skins.header = &tile::ilvernHeader;
    skins.wait = &tile::ilvernWait;
    return skins;
}

extern const Brand ilvernBrand{
    .name = "ilvern",
    .loginId = "login_ilvern", .lobbyId = "lobby_ilvern", .logoFolder = "ilvern"};
