// A tabbed lobby with a tab for each wallet below the header, and large tiles for games that are hot or new.
#include "records/Brand.h"
#include "records/skins/tabbed.h"

namespace selkirt {

using namespace tabbed;

constexpr auto rows = languageRows({"en", "cn", "vn", "in", "thai"});

// Its frame doubles as the login box, and its close button also serves the settings and the room
// list, so a new picture here shows in those places too.
constexpr PopUpSkin popUp{.frame = {"loginBoard", Default, {220, 220}, {70, 70, 80, 80}},
                          .close = touch("Setting/close", "Setting/close_down", {60, 60}, {})};

constexpr WaitSkin waiting = wait({.background = {"bgLoading", Default, stage},
                                   .logo = logo(7),
                                   .logoTop = 60,
                                   .track = track("loadingBar2"),
                                   .fill = fill("loading"),
                                   .barWidth = 657,
                                   .percentInText = true});

constexpr SettingsSkin settingsPopUp = settings(popUp.close);
constexpr ChooserSkin  roomList = roomListWith(popUp.close);

// The stretch area of 173 by 15 leaves 20 on every side (20 + 173 + 20 = 213, 20 + 15 + 20 = 55),
// so the corners keep their shape when the board is drawn 250 by 60.
constexpr Placed     coinBoard[] = {{{"Header/coinBoard", Lobby, {213, 55}, {20, 20, 173, 15}}, {42, 5}, {250, 60}}};
constexpr HeaderSkin gameHeader = copyWith(header({"Header/bgHeader", Lobby, {10, 70}}, coinBoard, "Header/headerUserIcon"), [](auto& s) {
    s.info.up.key = "Header/headerMoreIcon";
    s.settings.up.key = "Header/headerSettingIcon";
});

// ---- lobby

constexpr Placed bars[] = {{{"header", Lobby, {960, 100}, {330, 0, 300, 0}}, {0, 0}},
                           {{"logoBg", Lobby, {268, 96}}, {0, 0}},
                           {{"btmBar", Lobby, {960, 121}}, {0, 519}},
                           {{"coinBar", Lobby, {220, 42}}, {51, 588}}};

// Five tabs of 162, four separators of 4 and eight gaps of 12 make 922, the width of the nav row
// in lobbySelkirtScreen. Changing this width or the number of tabs upsets that sum, so the row
// there has to change with it.
constexpr Extent tabSize{162, 52};

constexpr Tab tab(std::string_view wallet, std::string_view selected, std::string_view resting) {
    return {wallet, {resting, Lobby, tabSize}, {selected, Lobby, tabSize}, {0, 0, tabSize.width, tabSize.height}};
}

// The picture names run against their use: the plain key is the selected look and the one with
// _down the resting look. Swapping them would light up the tabs that are not chosen.
constexpr Tab tabs[] = {tab("singleplayer_games", "Menu/slot", "Menu/slot_down"),
                        tab("online_casino", "Menu/liveCasino", "Menu/liveCasino_down"),
                        tab("multiplayer_p2p", "Menu/pvp", "Menu/pvp_down"),
                        tab("online_games", "Menu/onlineGame", "Menu/onlineGame_down"),
                        tab("number_games", "Menu/4d", "Menu/4d_down")};

// Digits in this font fill the whole height of their size, other digits only seven tenths of it.
constexpr Caption segments(Area at, int size, Side side) { return figures(at, size * 7 / 10, side, "jp_digital2"); }

constexpr Area        signAt{270, 0, 420, 112};
// The split between the large and the small digits: 270 + 420 - 124 = 566. The large ones end
// there, right-aligned, and the small ones start there, left-aligned, so both parts meet however
// long the number is.
constexpr double      lastLeft = signAt.x + signAt.width - 124;
constexpr JackpotSign jackpot{.sign = {{"Jackpot/jackpot", Lobby, {signAt.width, signAt.height}}, {signAt.x, signAt.y}},
                              .lights = {"Jackpot/light", Lobby, 6_fps, {signAt.width, signAt.height - 8}},
                              .lightsAt = {signAt.x, signAt.y, signAt.width, signAt.height - 8},
                              .digits = segments({lastLeft - 260, 35, 260, 60}, 44, Side::Right),
                              .lastDigits = segments({lastLeft, 43, 54, 50}, 36, Side::Left),
                              .unlit = true};

// As wide as a normal tile of the game grid, and slightly higher than two of them (2 * 175 = 350).
constexpr Extent  bigSize{170, 353};
constexpr Picture bigTiles[] = {{"BigGameIcon/slot_velmoriad", Lobby, bigSize},
                                {"BigGameIcon/slot_cadrivex", Lobby, bigSize},
                                {"BigGameIcon/fishing_castrevel2_multiplayer", Lobby, bigSize},
                                {"BigGameIcon/p2p_gaple_multiplayer", Lobby, bigSize},
                                {"BigGameIcon/runlight_umbrevane", Lobby, bigSize},
                                {"BigGameIcon/number_4d", Lobby, bigSize}};

// The jackpot digits split at 112, much as on the large sign: the last digits begin where the
// others end and stop at 112 + 28 = 140, within the jackpot picture's width of 152.
constexpr GameItemSkin gameTile = copyWith(item(170), [](auto& s) {
    s.badges = {-10, -10};
    s.isNew.key = "new";
    s.isHot.key = "hot";
    s.jackpot = {"slotJackpot", Lobby, {152, 38}};
    s.overhang = .2;
    s.digits = segments({0, 0, 112, 32}, 28, Side::Right);
    s.lastDigits = segments({112, 6, 28, 26}, 20, Side::Right);
    s.playerCount.at.x = 24;
    s.big = bigTiles;
});

constexpr TouchPictures previous = touch("previous", "previous_down", {40, 64}, {}),
                        next = touch("next", "next_down", {40, 64}, {});
// Passed to the game grid and the room grid and used for the spinner, so one change moves them
// together.
constexpr Spot          middle{480, 356};
constexpr Extent        gleaming{84, 84};

}  // namespace selkirt

// The lambda runs at once, so the skin can be adjusted after boxed() has built it and still be a
// compile-time constant.
constexpr LoginSkin loginSelkirtScreen = [] {
    using namespace selkirt;
    LoginSkin login = boxed({.background = {"bgLogin", Default, stage},
                             .box = popUp.frame,
                             .logo = logo(7),
                             .logoAt = logoAt(50),
                             .boxAt = {204, 140, 552, 417},
                             .rows = rows,
                             .logoOverBox = true,
                             .nickname = true},
                            {314, 223, 332, 58}, 10);
    // Spans 320 to 640 and is thus centred on 480 like the box, whose middle is 204 + 552 / 2 =
    // 480.
    login.picker.x = 320, login.picker.width = 320;
    return login;
}();

// The logo is scaled by .56 to about 269 by 95, which matches the logoBg picture of 268 by 96 in
// bars. narrowPlatforms must hold at least seven entries, because first(7) is not defined for a
// shorter span.
constexpr TabbedSkin lobbySelkirtScreen = [] {
    using namespace selkirt;
    return TabbedSkin{
        .requests = {.treasureBox = true, .asksWhenBuilt = true},
        .background = {"bg", Lobby, stage},
        .ornaments = bars,
        .logo = logo(9),
        .logoAt = {0, 0, 480 * .56, 170 * .56},
        .user = {.name = {.at = {92, 558, 180, 28}, .size = fontSize(20), .outlined = true},
                 .balance = {.at = {90, 588, 168, 42}, .size = fontSize(24), .colour = yellow, .side = Side::Right},
                 .coinAt = {18, 566, 66, 66}},
        .version = version({790, 70, 156, 20}, Side::Right),
        .notice = notice("anounceBar", {320, 584, 420, 40}),
        .noticeFollows = true,
        .jackpot = jackpot,
        .nav = {.tabs = tabs,
                .words = {.size = fontSize(22), .colour = 0xd8d8d8, .side = Side::Centre, .outlined = true},
                .selectedColour = golden,
                .ofWallets = true,
                .row = {19, 114, 922, tabSize.height},
                .gap = 12,
                .separator = {"menuLine", Lobby, {4, tabSize.height}}},
        .live = touch("btnPg", "btnPg_down", {68, 68}, {804, 4}),
        .settings = touch("btnSetting", "btnSetting_down", {68, 68}, {882, 4}),
        .topUp = {{"TopupBtn/topupBtn0", Lobby, 12_fps, gleaming}, {"TopupBtn/topupBtn_down", Lobby, gleaming},
                  {862, 554}},
        .list = grid(middle, 5, 2, {170, 175}, 6, 8, previous, next),
        .tile = gameTile,
        .spinner = middle,
        .rooms = platforms(grid(middle, 3, 1, narrowPlatforms[0].size, 6, 0, previous, next),
                           std::span(narrowPlatforms).first(7)),
        .picker = &tablePicker};
}();

// The result holds addresses of constants at namespace scope, so copies of it stay valid for the
// whole run. palliskSkins returns the same set, so a change here shows in both brands.
BrandSkins selkirtSkins() {
    return {.theme = &Selkirt_Theme,
            .login = &loginSelkirtScreen,
            .tabbedLobby = &lobbySelkirtScreen,
            .chooser = &selkirt::roomList,
            .header = &selkirt::gameHeader,
            .wait = &selkirt::waiting,
            .settings = &selkirt::settingsPopUp,
            .popUp = &selkirt::popUp,
            .wallet = &selkirtWallet};
}

extern const Brand selkirtBrand{
    .name = "selkirt", .loginSuffix = "PELLORY", .stagingLoginSuffix = "PELLORY",
    .loginId = "login_selkirt", .lobbyId = "lobby_selkirt", .logoFolder = "selkirt", .wallets = true};
