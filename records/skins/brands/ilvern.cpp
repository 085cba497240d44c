#include "records/skins/tile.h"

BrandSkins ilvernSkins() {
    BrandSkins skins = tile::corvelth;
    skins.login = &tile::loginilvernScreen;
    skins.tileLobby = &tile::lobbyilvernScreen;
    skins.header = &tile::ilvernHeader;
    skins.wait = &tile::ilvernWait;
    return skins;
}
