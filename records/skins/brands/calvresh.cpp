// A tabbed lobby with two tabs on each side of the jackpot, and a banner beside the games. Sound and account have a
// pop-up each.
#include "records/Brand.h"
#include "records/skins/tabbed.h"

namespace calvresh {

using namespace tabbed;

constexpr auto rows = languageRows({"LoginPage/EN", "LoginPage/CN", "LoginPage/VN", "LoginPage/IN", "LoginPage/THAI"});

constexpr Picture background{"bg", Default, stage};

constexpr PopUpSkin popUp{
    .frame = {"common/popupBg2", Default, {377, 322}, {50, 50, 277, 220}},
    .close = {.up = {"common/closeBtn2", Default, {60, 60}}, .down = "common/closeBtn2_Down", .mayEndOutside = false}};

constexpr WaitSkin waiting = copyWith(wait({.background = background,
                                            .logo = logo(7, "logo_"),
                                            .logoTop = 120,
                                            .track = track("LoadingPage/loadingFrame"),
                                            .fill = fill("LoadingPage/loadingBar"),
                                            .barWidth = 460}),
                                      [](auto& s) { s.bonusFullStage = true; });

constexpr SettingsSkin titled(std::string_view title, Extent size) {
    return {.sizeInLobby = size,
            .sizeInGame = size,
            .title = {.key = title, .at = {50, 24, size.width - 100, 40}, .size = {28}, .side = Side::Centre},
            .close = atCorner(popUp.close, size.width)};
}

constexpr VolumeRow volume(std::string_view key, double top) {
    return {{.key = key, .at = {60, top, 292, 30}, .size = {25}, .colour = stacked::lightGrey}, {60, top + 44, 292, 30}};
}

constexpr SettingsSkin SoundSetting = copyWith(titled("soundsetting", {412, 318}), [](auto& s) {
    s.bar = stacked::sliderSettings.bar;
    s.knob = stacked::sliderSettings.knob;
    s.slider = stacked::sliderSettings.slider;
    s.effects = volume("soundeffect", 84);
    s.music = volume("backgroundmusic", 188);
});

constexpr SettingsSkin account = copyWith(titled("gamesetting", {428, 320}), [](auto& s) {
    s.changePassword = worded("resetpw", {74, 100, 280, 75});
    s.logOut = logOutButton({74, 193, 280, 75});
});

constexpr ChooserSkin roomList = roomListWith(popUp.close);

constexpr Extent roundButton{64, 64};

constexpr Placed     balanceBox[] = {{{"TopHeader/coinFrame", Lobby, {220, 51}, {20, 20, 180, 11}}, {42, 5}, {250, 60}}};
constexpr HeaderSkin gameHeader = copyWith(header({"TopHeader/topBar", Lobby, {10, 70}, {1, 0, 8, 0}}, balanceBox, "icons/UserIcon"), [](auto& s) {
    s.coin = {coinIcon, {16, 7}};
    s.info = stacked::touch("icons/infoIcon", "icons/infoIcon_down", roundButton, {828, 2});
    s.settings = stacked::touch("btn/settingIcon", "btn/settingIcon_down", roundButton, {893, 2});
});

// ---- lobby

constexpr double barTop = 112, barHeight = 60;
constexpr Spot   bannerAt{32, 206}, middle{616, 388};

constexpr Placed bars[] = {{{"shade", Lobby, {8, 640}, {2, 0, 4, 0}}, {0, 0}, stage},
                           {{"menuBar", Lobby, {40, barHeight}, {10, 0, 20, 0}}, {0, barTop}, {960, barHeight}},
                           {{"bottomLine", Lobby, {40, 42}, {10, 0, 20, 0}}, {0, 598}, {960, 42}},
                           {{"bannerFrame", Lobby, {248, 370}}, {bannerAt.x - 7, bannerAt.y - 7}},
                           {{"announceIcon", Lobby, {36, 36}}, {10, 602}},
                           {{"coinFrame", Lobby, {220, 44}}, {56, 44}}};

constexpr Tab tab(std::string_view list, std::string_view label, double x) {
    return {.list = list, .selected = {"menuLight", Lobby, {150, barHeight}}, .at = {x, barTop, 150, barHeight}, .label = label};
}

constexpr Tab tabs[] = {tab("feature", "hot", 0), tab("arcade", "arcade", 150), tab("slot", "slotgames", 660),
                        tab("casino", "casinogames", 810)};

constexpr Area        signAt{296, 98, 368, 88};
constexpr JackpotSign jackpot{.sign = {{"jackpot", Lobby, {signAt.width, signAt.height}}, {signAt.x, signAt.y}},
                              .lights = {"lightBulb/lightBulb", Lobby, 6_fps, {signAt.width, signAt.height}},
                              .lightsAt = signAt,
                              .digits = figures({signAt.x + 14, signAt.y + 17, 260, 50}, 44, Side::Right),
                              .lastDigits = figures({signAt.x + 274, signAt.y + 20, 54, 50}, 36, Side::Right),
                              .leastDigits = 9};

}  // namespace calvresh

constexpr LoginSkin loginCalvreshScreen = [] {
    using namespace calvresh;
    return boxed({.background = background,
                  .box = popUp.frame,
                  .logo = logo(7, "logo_"),
                  .logoAt = logoAt(50),
                  .boxAt = {259, 202, 442, 354},
                  .rows = rows,
                  .separator = rowLine,
                  .agency = Agency::LeftOut,
                  .live = LiveFlag::FromReply},
                 {279, 223, 402, 60}, 20);
}();

constexpr TabbedSkin lobbyCalvreshScreen = [] {
    using namespace calvresh;
    return TabbedSkin{
        .requests = typedRequests,
        .background = background,
        .ornaments = bars,
        .logo = logo(9, "logo_"),
        .logoAt = logoAt(0, 480 * .6),
        .user = {.name = {.at = {90, 14, 186, 28}, .size = fontSize(20), .outlined = true},
                 .balance = {.at = {88, 44, 176, 44}, .size = fontSize(30), .colour = yellow, .side = Side::Right},
                 .coinAt = {16, 28, 66, 66}},
        .version = version({820, 608, 130, 24}, Side::Right),
        .notice = notice("", {44, 598, 780, 42}),
        .jackpot = jackpot,
        .nav = {.tabs = tabs,
                .words = {.size = fontSize(24), .colour = 0xf4f4f4, .side = Side::Centre, .outlined = true},
                .selectedColour = golden},
        .live = touch("btn/livegameIcon", "btn/livegameIcon_down", roundButton, {716, 24}),
        .sound = touch("btn/soundIcon", "btn/soundIcon_down", roundButton, {798, 24}),
        .settings = touch("btn/settingIcon", "btn/settingIcon_down", roundButton, {880, 24}),
        .banner = {{"adsBanner", Lobby, {234, 356}}, bannerAt},
        .list = copyWith(grid(middle, 3, 2, {172, 172}, 24, 20, leftBtn, rightBtn), [](auto& s) { s.fromLeft = true; }),
        .tile = item(172),
        .spinner = middle,
        .rooms = platforms(grid(middle, 3, 1, narrowPlatforms[0].size, 24, 0, leftBtn, rightBtn),
                           std::span(narrowPlatforms).first(7)),
        .picker = &tablePicker,
        .settingsPopUp = &account};
}();

BrandSkins calvreshSkins() {
    return {.theme = &Calvresh_Theme,
            .login = &loginCalvreshScreen,
            .tabbedLobby = &lobbyCalvreshScreen,
            .chooser = &calvresh::roomList,
            .header = &calvresh::gameHeader,
            .wait = &calvresh::waiting,
            .settings = &calvresh::SoundSetting,
            .popUp = &calvresh::popUp,
            .liveWallet = &calvreshWallet};
}

extern const Brand calvreshBrand{
    .name = "calvresh", .loginSuffix = "PELLORY", .stagingLoginSuffix = "PELLORY",
    .loginId = "login_calvresh", .lobbyId = "lobby_calvresh", .logoFolder = "calvresh", .endpoints = 4};
