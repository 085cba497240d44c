/*
 * Returns a copy of tile::tolvane unchanged; only the record sets this brand apart.
 */
#include "records/Brand.h"
#include "records/skins/tile.h"

BrandSkins tolvane_my_kioskSkins() { return tile::tolvane; }

extern const Brand tolvane_my_kioskBrand{
    .name = "tolvane", .stagingLoginSuffix = "company",
    .loginId = "login_tolvane", .lobbyId = "lobby_tolvane", .logoFolder = "tolvane", .cents = true};
