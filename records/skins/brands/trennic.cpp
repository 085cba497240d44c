#include "records/skins/tile.h"

BrandSkins trennicSkins() {
    BrandSkins skins = tile::morvath;
    skins.login = &tile::logintrennicScreen;
    skins.tileLobby = &tile::lobbytrennicScreen;
    skins.wait = &tile::trennicWait;
    skins.popUp = &tile::trennicPopUp;
    return skins;
}
