/*
 * Returns a copy of tile::tolvane unchanged and leaves the Thai language and font to the record.
 */
#include "records/Brand.h"
#include "records/skins/tile.h"

BrandSkins tolvane_th_kioskSkins() { return tile::tolvane; }

extern const Brand tolvane_th_kioskBrand{
    .name = "tolvaneth", .stagingLoginSuffix = "company",
    .loginId = "login_tolvaneth", .lobbyId = "lobby_tolvaneth", .logoFolder = "tolvaneth",
    .lang = "th", .font = "thaiFont", .pickerRow = 4, .cents = true};
