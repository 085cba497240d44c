#include "records/Brand.h"
#include "records/skins/tile.h"

BrandSkins dravikSkins() { return tile::morvath; }

extern const Brand dravikBrand{
    .name = "dravik",
    .loginId = "login_dravik", .lobbyId = "lobby_dravik", .logoFolder = "dravik",
    .lang = "th", .font = "thaiFont", .pickerRow = 4, .agentCodeCount = 10};
