/*
 * Copies tile::tolvane and replaces only the login, so the rest follows the skins that
 * tolvane_my_kiosk and tolvane_th_kiosk return.
 */
#include "records/Brand.h"
#include "records/skins/tile.h"

BrandSkins tolvane_id_kioskSkins() {
    BrandSkins skins = tile::tolvane;
    skins.login = &tile::logintolvaneidScreen;
    return skins;
}

extern const Brand tolvane_id_kioskBrand{
    .name = "tolvaneid", .stagingLoginSuffix = "company",
    .loginId = "login_tolvaneid", .lobbyId = "lobby_tolvaneid", .logoFolder = "tolvaneid",
    .lang = "id", .pickerRow = 3};
