#include "records/skins/tile.h"

BrandSkins tolvane_th_kioskSkins() {
    BrandSkins skins = tile::tolvane;
    skins.tileLobby = &tile::lobbytolvanethScreen;
    return skins;
}
