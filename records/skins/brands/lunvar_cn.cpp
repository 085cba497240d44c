#include "records/skins/personal.h"

constexpr LoginSkin loginLunvar_CN_Screen = like(personal::login, [](auto& s) {
    s.takesDecimal = false;
    s.agency = Agency::LeftOut;
});

// A tile is its picture and, while the game rests, its status.
constexpr StackedSkin lobbyLunvar_CN_Screen = personal::lobby({.size = {180, 180}, .unknown = {"casino_mahjongmy_multiplayer", Media::Lobby, {180, 180}}, .isNew = {}, .isHot = {}, .jackpot = {}, .players = {}});

BrandSkins lunvar_cnSkins() { return personal::sister(loginLunvar_CN_Screen, lobbyLunvar_CN_Screen, personal::settings); }
