// The room lobby. Its two brands differ only in their pictures.
#pragma once

#include "records/skins/chinese.h"
#include "records/skins/RoomLobbySkin.h"

namespace rooms {

using namespace chinese;

// The parts are centred on x = 480: the box at 280 + 400 / 2, the fields at 314 + 332 / 2 and the
// button at 360 + 240 / 2. Move them together.
inline constexpr LoginSkin loginCrestelScreen{
    .background = {"loginbg", Default, stage},
    .box = {"loginbox", Default, {400, 290}},
    .logo = stacked::logo(7),
    .logoAt = stacked::logoAt(70),
    .boxAt = {280, 250, 400, 290},
    .user = {314, 284, 332, 60},
    .password = {314, 354, 332, 60},
    .button = {360, 434, 240, 72},
    .ownButton = {"btnok", Default, {240, 72}},
    .buttonHasWords = true,
    .nickname = true,
    .keepsReply = true,
};

// The inner area leaves margins of 80 on each side: 80 + 42 + 80 = 202 across and 80 + 41 + 80 =
// 201 down. A picture of another size needs a new area.
inline constexpr PopUpSkin popUp{.frame = {"popupbg2", Default, {202, 201}, {80, 80, 42, 41}}, .close = close};

// ---- settings

constexpr TouchPictures closing(const Picture& window) {
    // The button is 64 wide but starts 54 before the window's right edge, so it juts out by 10
    // there and by 8 at the top. In the window of 720 it starts at 666.
    return growingButton("userSetting/close_Btn", {64, 64}, {window.size.width - 54, -8}, 1.02);
}

constexpr Placed rowTitle(std::string_view key, double top) { return {{key, Lobby, {90, 58}}, {262, top}}; }

// Title and switch share `top`, which keeps them in line. The title ends at 262 + 90 = 352, and
// the switch starts 10 units later.
constexpr SwitchSkin soundSwitch(std::string_view title, double top) {
    return {rowTitle(title, top), {"userSetting/btn_off", Lobby, {130, 58}}, {"userSetting/btn_on", Lobby, {130, 58}},
            {362, top}};
}

inline constexpr Picture settingsWindow{"userSetting/userSetting_Bg", Lobby, {720, 480}};

// The left column is centred on x = 136: avatar 66 + 70, hint 61 + 75, buttons 38 + 98. On the
// right, rows follow each other at steps of 68 from 124 to 328, which leaves 10 units between
// titles 58 high.
inline constexpr ProfileSettingsSkin settings{
    .window = settingsWindow,
    .avatar = {66, 96, 140, 140},
    .hint = {{"userSetting/txt_djghtx", Lobby, {150, 30}}, {61, 238}},
    .nicknameTitle = rowTitle("userSetting/txt_nc", 124),
    .accountTitle = rowTitle("userSetting/txt_id", 192),
    .rename = {.at = {362, 127, 312, 52}, .save = {"setting/save_Btn", Lobby, {52, 52}},
               .edit = {"userSetting/edit_Icon", Lobby, {52, 52}}, .field = passwordForm.field, .chinese = true},
    .account = {.at = {376, 192, 250, 58}, .size = {28}, .colour = 0xe5e5e5},
    .music = soundSwitch("userSetting/txt_yy", 260),
    .effects = soundSwitch("userSetting/txt_yx", 328),
    .avatars = {.at = {310, 84, 316, 372}, .sideways = false, .icon = portraitFrame.size.width, .gap = 20},
    .close = closing(settingsWindow),
    .changePassword = growingButton("userSetting/resetPw_Btn", {196, 66}, {38, 294}, 1.1),
    .logOut = growingButton("userSetting/logout_Btn", {196, 66}, {38, 368}, 1.1),
    .password = copyWith(passwordForm, [](auto& s) {
        s.window = {"resetPassword/resetPw_bg", Lobby, {600, 404}};
        s.textSize = 24;
        // Must come after the new window is set, since the place is derived from its width: 600 -
        // 54 = 546.
        s.close = closing(s.window);
    }),
};

// ---- the lobby

inline constexpr Extent   tall{320, 220}, wide{330, 144};
inline constexpr RoomGame leftGames[] = {
    {"p2p_pokergoal_multiplayer", {"lobby/gameicons/shelongmen", Lobby, tall}, "shelongmen"},
    {"p2p_bigsmall_multiplayer", {"lobby/gameicons/p2p_bigsmall_multiplayer", Lobby, tall}, "bidaxiao"},
};
// Four tiles of 144 fit the height of 640 only through the column's negative gap: 88 + 4 * 144 - 3
// * 10 = 634. The two tall tiles on the left have room for a gap of 6.
inline constexpr RoomGame rightGames[] = {
    {"casino_doudizhu_multiplayer", {"lobby/gameicons/casino_doudizhu_multiplayer", Lobby, wide}, "doudizhu"},
    {"p2p_thebull_multiplayer", {"lobby/gameicons/p2p_thebull_multiplayer", Lobby, wide}, "niuniu"},
    {"zhajihua", {"lobby/gameicons/zhajihua", Lobby, wide}, "zhajihua"},
    {"casino_texas_multiplayer", {"lobby/gameicons/casino_texas_multiplayer", Lobby, wide}, "dezhou"},
};

inline constexpr Extent  chipSize{150, 150}, keySize{176, 80};
inline constexpr Picture chips[] = {{"roomselect/chip/1", Lobby, chipSize}, {"roomselect/chip/2", Lobby, chipSize},
                                    {"roomselect/chip/3", Lobby, chipSize}, {"roomselect/chip/4", Lobby, chipSize},
                                    {"roomselect/chip/5", Lobby, chipSize}, {"roomselect/chip/6", Lobby, chipSize}};

constexpr KeypadSkin::Key key(int name, std::string_view picture) { return {name, {picture, Lobby, keySize}}; }

// A key has no place of its own, so the order here decides where it appears, from the top left in
// rows of three. Three keys of 176 with gaps of 10 take 548 units, about the width of the display
// above them.
inline constexpr KeypadSkin::Key keys[] = {
    key(7, "join/numbtn/7"), key(8, "join/numbtn/8"),   key(9, "join/numbtn/9"),
    key(4, "join/numbtn/4"), key(5, "join/numbtn/5"),   key(6, "join/numbtn/6"),
    key(1, "join/numbtn/1"), key(2, "join/numbtn/2"),   key(3, "join/numbtn/3"),
    key(0, "join/numbtn/0"), key(11, "join/numbtn/11"), key(12, "join/numbtn/12"),
};

// Frame and title are centred on x = 480: 140 + 680 / 2 and 260 + 440 / 2. A page with pictures of
// other sizes needs other places.
constexpr RoomPageSkin page(std::string_view frame, std::string_view title) {
    return {pageBackground, growingButton("lobby/btn_back", {80, 80}, {868, 10}, 1.02), {{frame, Lobby, {680, 570}}, {140, 36}},
            {{title, Lobby, {440, 64}}, {260, 58}}};
}

// The decimal point in the logo's height keeps the fraction: 290. * 170 / 480 is about 102.7,
// where whole numbers would give 102.
inline constexpr RoomLobbySkin lobbyCrestelScreen{
    .requests = copyWith(LobbyRequests{}, [](auto& s) {
 s.selector = {};
 // The chained assignment clears both flags. Requests not named here keep the defaults of
 // LobbyRequests.
 s.needsFirstReply = s.quietBeneathTables = false; }),
    .home = {.background = {"bg", Lobby, stage},
             .logo = stacked::logo(7),
             .logoAt = {334, 526, 290, 290. * 170 / 480},
             .avatar = {8, 6, 140, 140},
             .plate = {{"lobby/coin_bg", Lobby, {100, 56}, {40, 0, 20, 0}}, {143, 48}, {296, 56}},
             .coin = {{"lobby/coin", Lobby, {48, 48}}, {149, 52}},
             .add = {{"lobby/btn_addcoin", Lobby, {52, 52}}, {385, 51}},
             .digits = {.prefix = "lobby/coinnum/c", .pack = Lobby, .size = {22, 36}, .gap = -2},
             .balance = {200, 48, 182, 56},
             .settings = growingButton("lobby/btn_setting", {80, 80}, {868, 10}, 1.02),
             .columns = {{{.games = leftGames, .at = {14, 156}, .gap = 6},
                          {.games = rightGames, .at = {620, 88}, .gap = -10}}}},
    .join = {.page = page("roomselect/frame", "roomselect/tip"),
             .list = {187, 158, 586, 420},
             .gap = 24,
             .chips = chips,
             .stake = {.at = {0, 0, chipSize.width, chipSize.height - 10}, .size = {24}, .side = Side::Centre,
                       .outlined = true},
             .reconnect = {"roomselect/reconnect", Lobby, {156, 40}}},
    .keypad = {.page = page("join/frame", "join/addgame"),
               .digits = {.prefix = "join/input/join", .pack = Lobby, .size = {40, 60}, .gap = -2},
               .display = {209, 132, 542, 76},
               .keys = keys,
               .keysAt = {206, 222},
               .gap = 10},
    .version = version({8, 618}),
};

// The pointers lead to constants that last as long as the program, so the result may be copied and
// kept. Header and waiting screen are the stacked brands' own objects, and changes to those show
// here too.
inline BrandSkins roomBrandSkins() {
    return {.theme = &CrestelTheme, .login = &loginCrestelScreen, .roomLobby = &lobbyCrestelScreen,
            .header = &stacked::pelloryHeader, .wait = &stacked::pelloryWait, .profileSettings = &settings,
            .popUp = &popUp};
}

}  // namespace rooms
