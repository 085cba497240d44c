/*
 * Returns tile::corvelth unchanged, and the record uses the logo folder corvelth as well.
 */
#include "records/Brand.h"
#include "records/skins/tile.h"

BrandSkins zevevazaSkins() { return tile::corvelth; }

extern const Brand zevevazaBrand{
    .name = "zevevaza",
    .loginId = "login_zevevaza", .lobbyId = "lobby_zevevaza", .logoFolder = "corvelth"};
