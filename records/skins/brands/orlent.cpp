// A stacked lobby whose bar lies at the top, with the pages below its logo. The list of games turns sideways.
#include "records/Brand.h"
#include "records/skins/stacked.h"

namespace orlent {
using namespace stacked;

constexpr double logoWidth = 400;
constexpr Area   barLogo = logoAt(0, 240);
constexpr double top = 80;  // the upper edge of the pages

constexpr PickerRow rows[] = {
    {&languages[0], {"LoginPage/EN", Default, flagSize}},   {&languages[1], {"LoginPage/CN", Default, flagSize}},
    {&languages[2], {"LoginPage/VN", Default, flagSize}},   {&languages[3], {"LoginPage/IN", Default, flagSize}},
    {&languages[4], {"LoginPage/THAI", Default, flagSize}},
};

constexpr PopUpSkin popUp{
    .frame = {"common/popupBg2", Default, {377, 322}, {50, 50, 277, 220}},
    .close = {.up = {"common/closeBtn2", Default, commonClose.up.size}, .down = "common/closeBtn2_Down", .mayEndOutside = false},
};

constexpr WaitSkin waiting = copyWith(wait(logoAt(100, logoWidth), {174, 262}), [](auto& s) { s.bonusFullStage = true; });

constexpr SettingsSkin settings = copyWith(sliderSettings, [](auto& s) {
    s.close.up = popUp.close.up;
    s.close.down = popUp.close.down;
});

constexpr ChooserSkin rooms = roomList(popUp.close);

constexpr TablePickerSkin picker = copyWith(tablePicker, [](auto& s) {
    s.gameTitles = s.gameTitles.first(7);
    s.general.key = "p2pTable/generalSelect";
    s.privately.key = "p2pTable/privateSelect";
    s.top += s.titleSize.height;
    s.reconnect.key = "p2pTable/btnGreen";
    s.reconnectDown.key = "p2pTable/btnGreen_Down";
    s.titleFolder = "p2pTable/p2p title/";
    s.headCell.key = "p2pTable/listingFrame";
    s.playersIcon.key = "Header/topUserIcon";
    s.cell = {"Setting/changePassword/passwordFrame01", Lobby, {302, 47}, {30, 10, 242, 27}};
    s.chosen.key = "p2pTable/p2pListingSelectFrame";
});

constexpr Placed topBar[] = {{{"Top", Lobby, {960, 112}}, {0, 0}}, {coinBar, {97, 54}, {200, 44}}};

constexpr BarSkin upperBar = copyWith(bar, [](auto& s) {
    s.ornaments = topBar;
    s.logoAt = barLogo;
    s.name.at = {120, 22, 172, 30};
    s.balance.at = {115, 54, 172, 44};
    s.version.at = {18, 614, 124, 22};
    s.notice = notice(608);
    s.hidesEmptyNotice = true;
    s.wallet = {{"WalletBtn/walletBtn0", Lobby, 12, walletButtonSize}, {"WalletBtn/walletBtn_Down", Lobby, walletButtonSize}, {30, 10}};
    s.topUp = {{"MemberTopUpBtn/memberTopUpBtn0", Lobby, 12, walletButtonSize}, {"MemberTopUpBtn/memberTopUpBtn_Down", Lobby, walletButtonSize},
               {758, 10}};
    s.settings = touch("settingBtn", "settingBtn_down", {78, 78}, {852, 10});
    s.overPages = false;
});

constexpr WalletCategory kinds[] = {
    category("singleplayer_games", "GameType/slot&Games", "GameType/title_singleplayer_games"),
    category("online_casino", "GameType/onlineCasino", "GameType/title_online_casino"),
    category("multiplayer_p2p", "GameType/p2p", "GameType/title_multiplayer_p2p"),
    category("online_games", "GameType/onlineGames", "GameType/title_online_games"),
    category("number_games", "GameType/4d", "GameType/title_number_games"),
    category("", "GameType/ComingSoon"),
};

constexpr JackpotPanel meter = jackpot("LightBulb/lightBulb", {412, 316}, top, 50, {27, 141});
constexpr auto         spots = placesAround(meter.panel, -5);

constexpr PageHead pageHead = head({"GamePage/titleBg", Lobby, {440, 80}}, top, top + 28);

constexpr PagedGrid grid = copyWith(gameGrid, [](auto& s) {
    s.at = {90, 180, 780, 402};
    s.turns = PagedGrid::sideways;
    s.page = 780;
    s.previous = touch("GamePage/btnLeft", "GamePage/btnLeft_down", {56, 80}, {30, 290});
    s.next = touch("GamePage/btnRight", "GamePage/btnRight_down", {56, 80}, {874, 290});
});

}  // namespace orlent

constexpr LoginSkin loginOrlentScreen = copyWith(stacked::boxed(stacked::loginScreen, orlent::popUp.frame, 204), [](auto& s) {
    s.logoAt = stacked::logoAt(50, orlent::logoWidth);
    s.rows = orlent::rows;
    s.separator.key = "LoginPage/line";
});

constexpr StackedSkin lobbyOrlentScreen = copyWith(stacked::walletLobby, [](auto& s) {
    using namespace orlent;
    s.bar = upperBar;
    s.home.jackpot = meter;
    s.home.categories = kinds;
    s.home.places = spots;
    s.home.promotions = {.at = {690, top + 20, 240, 96}, .side = Side::Right, .gap = 2, .fixedOrder = true,
                         .clicks = false, .pressedScale = 1.02};
    s.home.live = liveButton({30, top + 20});
    s.games.head = pageHead;
    s.games.list = grid;
    s.games.picker = &picker;
    s.live = std::optional{copyWith(liveRoom(pageHead, 320), [](auto& room) { room.rooms.knownOnly = true; })};
    s.settingsPopUp = nullptr;
});

BrandSkins orlentSkins() {
    return {.theme = &Orlent_Theme,
            .login = &loginOrlentScreen,
            .stackedLobby = &lobbyOrlentScreen,
            .chooser = &orlent::rooms,
            .header = &stacked::pelloryHeader,
            .wait = &orlent::waiting,
            .settings = &orlent::settings,
            .popUp = &orlent::popUp,
            .wallet = &orlentWallet,
            .liveWallet = &orlentLiveWallet,
            .promotions = orlentPromotions};
}

extern const Brand orlentBrand{
    .name = "orlent", .loginSuffix = "ORLENTA", .stagingLoginSuffix = "ORLENTA",
    .loginId = "login_orlent", .lobbyId = "lobby_orlent", .logoFolder = "orlent", .endpoints = 8, .wallets = true};
