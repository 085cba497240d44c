/*
 * Takes the room skins exactly as roomBrandSkins builds them and adds a record with crestel's logo
 * folder.
 */
#include "records/Brand.h"
#include "records/skins/rooms.h"

BrandSkins vendrowSkins() { return rooms::roomBrandSkins(); }

extern const Brand vendrowBrand{
    .name = "vendrow", .loginSuffix = "QD", .stagingLoginSuffix = "QD",
    .loginId = "login_vendrow", .lobbyId = "lobby_vendrow", .logoFolder = "crestel",
    .lang = "zh-cn", .pickerRow = 1, .endpoints = 4};
