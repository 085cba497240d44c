#include "records/skins/tile.h"

BrandSkins harnockSkins() {
    BrandSkins skins = tile::tolvane;
    skins.login = &tile::loginharnockScreen;
    skins.tileLobby = &tile::lobbyharnockScreen;
    return skins;
}
