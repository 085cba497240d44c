#include "records/Brand.h"
#include "records/skins/stacked.h"

// In this brand every game's buy-in is a range of amounts, so the column with the buy-ins is wider.
constexpr auto kavrelTitles = [] {
    auto titles = std::to_array(stacked::gameTitles);
    for (GameTitleOption& game : titles) game.buyInExpress = "minbuy-maxbuy";
    return titles;
}();

constexpr TablePickerSkin kavrelPicker = copyWith(stacked::tablePicker, [](auto& s) {
    s.gameTitles = kavrelTitles;
    s.general.size.width = s.privately.size.width = 830;
    s.tabWidth = 230;
    s.columns[2] = 282;
    s.listWidth = 787;
});

constexpr LoginSkin loginkavrelScreen = stacked::indonesianLogin;

constexpr StackedSkin lobbykavrelScreen = copyWith(stacked::walletLobby, [](auto& s) {
    s.games.spinner.x = 470;
    s.games.picker = &kavrelPicker;
});

BrandSkins kavrelSkins() { return stacked::stackedBrandSkins(loginkavrelScreen, lobbykavrelScreen); }

extern const Brand kavrelBrand{
    .name = "kavrel", .loginSuffix = "KAVREL", .stagingLoginSuffix = "KAVREL",
    .loginId = "login_kavrel", .lobbyId = "lobby_kavrel", .logoFolder = "kavrel", .lang = "id", .wallets = true};
