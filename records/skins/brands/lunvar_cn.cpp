#include "records/Brand.h"
#include "records/skins/personal.h"

constexpr LoginSkin loginLunvar_CN_Screen = copyWith(personal::login, [](auto& s) {
    s.takesDecimal = false;
    s.agency = Agency::LeftOut;
});

// A tile shows only the game's picture and, while the game isn't available, its status.
constexpr StackedSkin lobbyLunvar_CN_Screen = personal::lobby({.size = {180, 180}, .unknown = {"casino_mahjongmy_multiplayer", Media::Lobby, {180, 180}}, .isNew = {}, .isHot = {}, .jackpot = {}, .players = {}});

constexpr WaitSkin waiting = copyWith(personal::waiting, [](auto& s) {
    s.text.at = {174, 513, 612, 34};
    s.text.size = {24};
    s.trackAt.y += 12;
    s.fillAt.y += 12;
    s.percentInText = true;
    s.barAlone = false;
});

BrandSkins lunvar_cnSkins() {
    BrandSkins skins = personal::personalBrandSkins(loginLunvar_CN_Screen, lobbyLunvar_CN_Screen, personal::settings);
    skins.wait = &waiting;
    return skins;
}

extern const Brand lunvar_cnBrand{
    .name = "lunvar", .loginSuffix = "NQ", .stagingLoginSuffix = "NQ",
    .loginId = "login_lunvar", .lobbyId = "lobby_lunvar", .logoFolder = "lunvar",
    .lang = "zh-cn", .pickerRow = 1, .endpoints = 4};
