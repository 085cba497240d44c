#include "records/skins/personal.h"

constexpr LoginSkin loginLunvar_CN_Screen = like(personal::login, [](auto& s) {
    s.takesDecimal = false;
    s.agency = Agency::LeftOut;
});

// A tile is its picture and, while the game rests, its status.
constexpr StackedSkin lobbyLunvar_CN_Screen = personal::lobby(like(GameItemSkin{.size = {180, 180}}, [](auto& s) {
    s.unknown.key = "casino_mahjongmy_multiplayer";
    s.isNew = s.isHot = s.jackpot = s.players = {};
}));

BrandSkins lunvar_cnSkins() { return personal::sister(loginLunvar_CN_Screen, lobbyLunvar_CN_Screen, personal::settings); }
