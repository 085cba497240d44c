// A tabbed lobby with five tabs at the lower edge. The middle tab opens the live rooms.
#include "records/Brand.h"
#include "records/skins/tabbed.h"

namespace mirrane {

using namespace tabbed;

constexpr auto rows = languageRows({"LoginPage/EN", "LoginPage/CN", "LoginPage/VN", "LoginPage/IN", "LoginPage/TH"});

constexpr PopUpSkin popUp{.frame = {"board", Default, {493, 350}, {28, 28, 437, 294}},
                          .close = {.up = {"close_Icon", Default, {64, 64}}, .mayEndOutside = false}};

constexpr WaitSkin waiting = copyWith(wait({.background = {"loading_bg", Default, stage},
                                            .logo = logo(7),
                                            .logoTop = 100,
                                            .track = track("loadingBox"),
                                            .fill = fill("loadingBar"),
                                            .barWidth = 560}), [](auto& s) {
    s.text.size = {28};
    s.doing = "loading";
});

constexpr SettingsSkin settingsPopUp = settings(popUp.close);
constexpr ChooserSkin  roomList = roomListWith(closeIconButton);

constexpr HeaderSkin gameHeader =
    copyWith(header(stacked::pelloryHeader.bar, balanceFrame, stacked::userIcon.key),
             [](auto& s) { s.coin = {coinIcon, {16, 7}}; });

// ---- lobby

constexpr Placed bars[] = {{{"headerBg", Lobby, {960, 120}}, {0, 0}},
                           {{"nav/bar", Lobby, {960, 72}}, {0, 568}},
                           {coinAmtBox, {36, 46}, {210, 44}},
                           {{"anouncementIcon", Lobby, {40, 40}}, {268, 2}}};

constexpr Tab tab(std::string_view list, std::string_view up, std::string_view selected, double x, double width = 166) {
    constexpr double height = 104;
    return {list, {up, Lobby, {width, height}}, {selected, Lobby, {width, height}}, {x, 640 - height, width, height}};
}

constexpr Tab tabs[] = {tab("feature", "nav/btnHome", "nav/btnHome_down", 12),
                        tab("slot", "nav/btnSlot", "nav/btnSlot_down", 186),
                        tab("", "nav/liveGameBtn_001", "nav/liveGameBtn_down", 360, 240),
                        tab("arcade", "nav/btnArcade", "nav/btnArcade_down", 608),
                        tab("casino", "nav/btnTable", "nav/btnTable_down", 782)};

constexpr Area        signAt{286, 44, 442, 70};
constexpr JackpotSign jackpot{.lights = {"jackpot/jackpot_00", Lobby, 3_fps, {signAt.width, signAt.height}},
                              .lightsAt = signAt,
                              .digits = figures({signAt.x + 160, signAt.y + 11, 150, 45}, 30, Side::Right),
                              .lastDigits = figures({signAt.x + 311, signAt.y + 13, 54, 45}, 22, Side::Left),
                              .leastDigits = 7};

constexpr GameItemSkin gameTile = copyWith(item(180), [](auto& s) { s.at.x = 14; });
constexpr auto         widePlatforms = platformIcons({223, 300});
constexpr Spot         middle{480, 320};

}  // namespace mirrane

constexpr LoginSkin loginMirraneNewScreen = [] {
    using namespace mirrane;
    return boxed({.background = {"login_bg", Default, stage},
                  .box = popUp.frame,
                  .logo = logo(7),
                  .logoAt = logoAt(0),
                  .boxAt = {250, 225, 460, 370},
                  .buttonStyle = styles::NORMAL_BLUE_BUTTON,
                  .rows = rows,
                  .separator = rowLine},
                 {300, 254, 360, 60}, 20);
}();

constexpr TabbedSkin lobbyMirraneNewScreen = [] {
    using namespace mirrane;
    return TabbedSkin{
        .requests = copyWith(typedRequests, [](auto& s) { s.takesFirstBalance = s.asksWhenBuilt = true, s.liveAsksBalance = false; }),
        .background = {"bg", Default, stage},
        .ornaments = bars,
        .user = {.name = {.at = {16, 2, 230, 40}, .size = fontSize(30), .outlined = true},
                 .balance = {.at = {70, 46, 164, 44}, .size = fontSize(30), .colour = yellow, .side = Side::Right},
                 .coinAt = {10, 40, 56, 56},
                 .coin = coinIcon},
        .version = version({70, 90, 170, 18}, Side::Right),
        .notice = notice("anouncementBox", {308, 6, 440, 32}),
        .jackpot = jackpot,
        .nav = {.tabs = tabs, .flash = {"nav/liveGameFlash_0", Lobby, 6_fps, tabs[2].up.size}},
        .settings = {.at = {880, 16}, .themed = {64, 64}, .style = styles::SETTING_ICON_BUTTON},
        .clicks = true,
        .list = copyWith(grid(middle, 4, 2, {208, 180}, 10, 20, leftBtn, rightBtn, 6), [](auto& s) { s.fromLeft = true; }),
        .tile = gameTile,
        .spinner = middle,
        .rooms = platforms(grid(middle, 3, 1, widePlatforms[0].size, 10, 0, leftBtn, rightBtn, 6), widePlatforms),
        .picker = &tablePicker,
        .profile = profilePictures};
}();

BrandSkins mirraneSkins() {
    return {.theme = &Mirrane_New_Theme,
            .login = &loginMirraneNewScreen,
            .tabbedLobby = &lobbyMirraneNewScreen,
            .chooser = &mirrane::roomList,
            .header = &mirrane::gameHeader,
            .wait = &mirrane::waiting,
            .settings = &mirrane::settingsPopUp,
            .popUp = &mirrane::popUp,
            .liveWallet = &mirraneWallet};
}

extern const Brand mirraneBrand{
    .name = "mirrane", .loginSuffix = "MIRRANE", .stagingLoginSuffix = "MIRRANE",
    .loginId = "login_mirrane", .lobbyId = "lobby_mirrane", .logoFolder = "mirrane"};
