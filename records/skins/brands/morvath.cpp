#include "records/Brand.h"
#include "records/skins/tile.h"

BrandSkins morvathSkins() { return tile::morvath; }

extern const Brand morvathBrand{
    .name = "morvath",
    .loginId = "login_morvath", .lobbyId = "lobby_morvath", .logoFolder = "morvath",
    .lang = "th", .font = "thaiFont", .pickerRow = 4};
