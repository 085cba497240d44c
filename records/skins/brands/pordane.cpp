#include "records/skins/tile.h"

BrandSkins pordaneSkins() {
    BrandSkins skins = tile::corvelth;
    skins.login = &tile::loginpordaneScreen;
    skins.tileLobby = &tile::lobbypordaneScreen;
    skins.wait = &tile::pordaneWait;
    return skins;
}
