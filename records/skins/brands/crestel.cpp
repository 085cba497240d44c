#include "records/Brand.h"
#include "records/skins/rooms.h"

BrandSkins crestelSkins() { return rooms::roomBrandSkins(); }

extern const Brand crestelBrand{
    .name = "crestel", .loginSuffix = "RK", .stagingLoginSuffix = "RK",
    .loginId = "login_crestel", .lobbyId = "lobby_crestel", .logoFolder = "crestel",
    .lang = "zh-cn", .pickerRow = 1, .endpoints = 4};
