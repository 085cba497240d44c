// A stacked lobby with five fixed categories, and a hostess beside a narrower list.
#include "records/Brand.h"
#include "records/skins/stacked.h"

namespace vintrel {
using namespace stacked;

constexpr WalletCategory fixedCategories[] = {categories[2], categories[0], categories[1], categories[3], categories[5]};
constexpr Spot           fixedPlaces[] = {places[0], places[1], places[3], places[2], places[4]};

constexpr Picture girl{"girl", Lobby, {530, 520}};
constexpr Placed  hostess[] = {{girl, {-110, pageTop + (640 - 520) / 6 + 70}, {530 * .9, 520 * .9}}};

constexpr HeaderSkin header = copyWith(sliderHeader, [](auto& s) { s.hidesNegativePlayers = false; });
constexpr WaitSkin   waiting = wait(logoAt(110), {174, 320});

}  // namespace vintrel

constexpr LoginSkin loginvintrelScreen = copyWith(stacked::panelLogin, [](auto& s) {
    s.logoAt = stacked::logoAt(400, 450);
    s.rows = s.rows.first(4);
    s.prefillUser = s.takesDecimal = s.keepsReply = false;
    s.agency = Agency::EmptyText;
});

constexpr StackedSkin lobbyvintrelScreen = copyWith(stacked::walletLobby, [](auto& s) {
    s.bar.logo.rate = 6;
    s.bar.logoAt = stacked::logoAt(542, 270);
    s.home.categories = vintrel::fixedCategories;
    s.home.places = vintrel::fixedPlaces;
    s.home.rule = HomeSkin::fixed;

    GameListSkin& games = s.games;
    games.ornaments = vintrel::hostess;
    games.list.at = {237, 115, 600, 402};
    games.list.previous.at.x = games.list.next.at.x = 847;
    games.tile.hidesNegativePlayers = false;
    games.spinner.x = 537;
    games.picker = nullptr;
    games.fourD = "";
});

BrandSkins brevaneSkins() {
    BrandSkins skins = stacked::stackedBrandSkins(loginvintrelScreen, lobbyvintrelScreen);
    skins.header = &vintrel::header;
    skins.wait = &vintrel::waiting;
    skins.settings = &stacked::sliderSettings;
    skins.wallet = &vintrelWallet;
    skins.promotions = vintrelPromotions;
    return skins;
}

extern const Brand brevaneBrand{
    .name = "selkirt", .loginSuffix = "ORLENTA", .stagingLoginSuffix = "ORLENTA",
    .loginId = "login_vintrel", .lobbyId = "lobby_vintrel", .logoFolder = "brevane", .endpoints = 8, .wallets = true};
