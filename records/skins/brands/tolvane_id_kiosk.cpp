#include "records/skins/tile.h"

BrandSkins tolvane_id_kioskSkins() {
    BrandSkins skins = tile::tolvane;
    skins.login = &tile::logintolvaneidScreen;
    skins.tileLobby = &tile::lobbytolvanethScreen;
    return skins;
}
