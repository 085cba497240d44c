#include "records/Brand.h"
#include "records/skins/personal.h"

constexpr LoginSkin loginLunvar_CN_Screen = like(personal::login, [](auto& s) {
    s.takesDecimal = false;
    s.agency = Agency::LeftOut;
});

// A tile is its picture and, while the game rests, its status.
constexpr StackedSkin lobbyLunvar_CN_Screen = personal::lobby({.size = {180, 180}, .unknown = {"casino_mahjongmy_multiplayer", Media::Lobby, {180, 180}}, .isNew = {}, .isHot = {}, .jackpot = {}, .players = {}});

BrandSkins lunvar_cnSkins() { return personal::sister(loginLunvar_CN_Screen, lobbyLunvar_CN_Screen, personal::settings); }

extern const Brand lunvar_cnBrand{
    .name = "lunvar", .append = "NQ", .stagingAppend = "NQ",
    .loginId = "login_lunvar", .lobbyId = "lobby_lunvar", .logoFolder = "lunvar",
    .lang = "zh-cn", .pickerRow = 1, .endpoints = 4};
