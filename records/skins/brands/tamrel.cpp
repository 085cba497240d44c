#include "records/Brand.h"
#include "records/skins/personal.h"

constexpr LoginSkin tamrelLogin = personal::login;

// A page has two rows of these tiles.
constexpr StackedSkin tamrelLobby = personal::lobby({.size = {170, 170}, .unknown = {"gameicons/douDiZhu", Media::Lobby, {170, 170}}, .overhang = .3, .countsBelowZero = false}, 380);

constexpr SettingsPageSkin tamrelSettings = copyWith(personal::settings, [](auto& s) { s.forgetsName = true; });

BrandSkins tamrelSkins() { return personal::personalBrandSkins(tamrelLogin, tamrelLobby, tamrelSettings); }

extern const Brand tamrelBrand{
    .name = "tamrel", .loginSuffix = "TVERN", .stagingLoginSuffix = "TVERN",
    .loginId = "login_tamrel", .lobbyId = "lobby_tamrel", .logoFolder = "tamrel",
    .lang = "zh-cn", .pickerRow = 1, .endpoints = 4};
