/*
 * Composes the personal skins from the shared login, a lobby with its own tile and an edited
 * settings page.
 */
#include "records/Brand.h"
#include "records/skins/personal.h"

constexpr LoginSkin loginTamrel_Screen = personal::login;

// A page has two rows of these tiles.
constexpr StackedSkin lobbyTamrel_Screen = personal::lobby({.size = {170, 170}, .unknown = {"gameicons/douDiZhu", Media::Lobby, {170, 170}}, .overhang = .3}, 380);

constexpr SettingsPageSkin tamrelSettings = copyWith(personal::settings, [](auto& s) { s.forgetsName = true; });

// The builder stores the addresses of these three skins, so they have to outlive the result, as
// constants at namespace scope do.
BrandSkins tamrelSkins() { return personal::personalBrandSkins(loginTamrel_Screen, lobbyTamrel_Screen, tamrelSettings); }

extern const Brand tamrelBrand{
    .name = "tamrel", .loginSuffix = "TVERN", .stagingLoginSuffix = "TVERN",
    .loginId = "login_tamrel", .lobbyId = "lobby_tamrel", .logoFolder = "tamrel",
    .lang = "zh-cn", .pickerRow = 1, .endpoints = 4};
