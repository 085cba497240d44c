// A stacked lobby whose bar shows the player's name and portrait, and opens pages with the player's personal data.
#pragma once

#include "records/skins/chinese.h"
#include "records/skins/PersonalBarSkin.h"

namespace personal {

using namespace chinese;

// ---- login and waiting

inline constexpr LoginSkin login{
    .background = {"login_bg", Default, stage},
    .box = {"platform_logo", Default, {480, 720}},
    .boxAt = {240, 0, 480, 720},
    .user = {305, 262, 350, 56},
    .password = {305, 334, 350, 56},
    .button = {340, 416, 280, 76},
    .buttonHasWords = true,
    .nickname = true,
};

// Track and fill share one centre: 112 + 736 / 2 = 121 + 718 / 2 = 480 across and 534 + 36 / 2 =
// 543 + 18 / 2 = 552 down. If one is moved or resized, the other has to follow.
inline constexpr WaitSkin waiting{
    .background = {"loading_bg", Default, stage},
    .board = stacked::pelloryWait.board,
    .boardAt = {84, 497, 792, 110},
    .text = {.at = {174, 497, 612, 110}, .size = {28}, .side = Side::Centre},
    .track = {"Launch_loading_box", Default, {736, 36}, {15, 0, 706, 0}},
    .fill = {"Launch_loading", Default, {720, 18}, {10, 0, 700, 0}},
    .trackAt = {112, 534, 736, 36},
    .fillAt = {121, 543, 718, 18},
    .emptyWidth = 20,
    .bonusFullStage = true,
    .barAlone = true,
};

// ---- pop-ups

inline constexpr PopUpSkin   popUp{.frame = {"popupBg2", Default, {111, 449}, {50, 50, 11, 349}}, .close = close};
inline constexpr ChooserSkin chooser = stacked::roomList(close);

// Only place and width vary; height, plate and coin are the same in the lobby's bar and on the
// pages. `header` calls this with a width of 0 merely to take the coin picture from the result.
constexpr MoneyBarSkin moneyBar(Spot at, double width) {
    return {{at.x, at.y, width, 46}, {"moneyBar/plate", Lobby, {80, 46}, {30, 0, 20, 0}}, {"coinIcon", Lobby, {44, 44}}};
}

inline constexpr Extent       titleSize{360, 72}, tabSize{230, 70}, switchSize{130, 58};
inline constexpr FullPageSkin fullPage{
    .background = pageBackground,
    .board = {36, 96, 888, 432},
    .title = {300, 12},
    .back = growingButton("btn/exit_1", {76, 76}, {20, 10}, 1.1, "btn/exit_2"),
    .balance = moneyBar({738, 24}, 200),
};

// The two tabs run from 240 to 470 and from 490 to 720, so the pair is centred on 480. Edit and
// save have the same place and size, so showing both at once would put one on top of the other.
inline constexpr PersonalCenterSkin centre{
    .page = fullPage,
    .personal = {{"personal_center/title_center", Lobby, titleSize}, {"personal_center/user_info_1", Lobby, tabSize},
                 {"personal_center/user_info_2", Lobby, tabSize}, {240, 548}},
    .password = {{"personal_center/title_pwd", Lobby, titleSize}, {"personal_center/user_pass_1", Lobby, tabSize},
                 {"personal_center/user_pass_2", Lobby, tabSize}, {490, 548}},
    .avatar = {206, 148, 140, 140},
    .nickname = {366, 192, 240, 52},
    .hint = {.key = "nicknamerule", .at = {366, 246, 240, 32}, .size = fontSize(22), .colour = 0xdbd498,
             .side = Side::Right},
    .edit = growingButton("personal_center/user_info_ok1", {134, 62}, {622, 188}, 1.05),
    .save = growingButton("personal_center/save1", {134, 62}, {622, 188}, 1.05),
    .avatars = {.at = {59, 330, 842, 140}, .icon = 92, .ends = 5,
                .background = {"personal_center/headlist_bg", Lobby, {80, 140}, {30, 0, 20, 0}},
                .chosen = {"personal_center/lb_face_bg1", Lobby, {104, 104}},
                .tick = {"personal_center/gou", Lobby, {32, 32}}},
    .form = passwordForm,
    .formAt = {180, 78},
};

// The switch starts 104 after the left edge of the title, which is 100 wide, so the whole spans
// 104 + 130 = 234. The left edges 196 and 530 place the pair evenly around 480: it ends at 764,
// and (196 + 764) / 2 = 480.
constexpr SwitchSkin soundSwitch(std::string_view title, double left) {
    return {{{title, Lobby, {100, 58}}, {left, 180}}, {"setting/sound_close", Lobby, switchSize},
            {"setting/sound_open", Lobby, switchSize}, {left + 104, 180}};
}

// Edits a copy of the page, so the smaller board leaves fullPage and the personal centre
// unchanged.
inline constexpr SettingsPageSkin settings{
    .page = copyWith(fullPage, [](auto& s) { s.board = {96, 124, 768, 400}; }),
    .title = {"setting/title_setting", Lobby, titleSize},
    .music = soundSwitch("setting/txt_snd", 196),
    .effects = soundSwitch("setting/txt_sfx", 530),
    .account = {{"setting/kuang", Lobby, {680, 160}}, {140, 320}},
    .avatar = {166, 340, 120, 120},
    .name = {.at = {306, 370, 270, 60}, .size = fontSize(28)},
    .logOut = growingButton("setting/exit_nor", {200, 68}, {594, 368}, 1.1),
};

// ---- in games

inline constexpr Picture headerBox{"gameheader/notice_bg", Lobby, {34, 51}, {10, 10, 14, 31}};
// The picture has a border of 10 around its stretchable middle (10 + 14 + 10 = 34 across), so it
// can serve here at a width of 240 and behind the notice at 496.
inline constexpr Placed  headerMoney[] = {{headerBox, {8, 7}, {240, 51}}};

// The notice window lies 10 inside its frame on both sides: it starts at 254 + 10 = 264 and ends
// at 264 + 476 = 740, where the frame ends at 750. The three buttons are 64 wide and stand 66
// apart.
inline constexpr HeaderSkin header{
    .bar = {"gameheader/top", Lobby, {10, 70}, {1, 0, 8, 0}},
    .ornaments = headerMoney,
    .coin = {moneyBar({}, 0).coin, {14, 11}},
    .balance = {.at = {62, 7, 174, 51}, .size = {32}, .colour = stacked::yellow, .side = Side::Right},
    .notice = {.frame = headerBox, .frameAt = {254, 7, 496, 51}, .window = {264, 3, 476, 60}, .start = 265,
               .restart = 476},
    .back = growingButton("gameheader/btn_exit", {64, 64}, {758, 2}, 1.05),
    .info = growingButton("gameheader/btn_help", {64, 64}, {824, 2}, 1.1),
    .settings = growingButton("gameheader/btn_setting", {64, 64}, {890, 2}, 1.1),
};

// ---- the lobby

// `shade` is the height above the lower bar at which lists begin to fade out.
inline constexpr double topHeight = 84, bottomHeight = 78, shade = 50;
inline constexpr Extent rowButton{100, 92};

// The lower picture is taller than the bar by `shade`, 78 + 50 = 128, and starts that much higher,
// so its lower edge still meets the edge of the stage. The game list in `lobby` stops at
// bottomHeight and therefore overlaps the shaded part.
inline constexpr PersonalBarSkin bar{
    .top = {{"main_top", Lobby, {40, topHeight}, {10, 0, 20, 0}}, {0, 0}, {stage.width, topHeight}},
    .bottom = {{"main_bottom", Lobby, {40, bottomHeight + shade}, {10, 0, 20, 0}},
               {0, stage.height - bottomHeight - shade}, {stage.width, bottomHeight + shade}},
    .logo = stacked::logo(7),
    .logoAt = stacked::logoAt(0, 226),
    .avatar = {8, 4, 100, 100},
    .nickname = {114, 18},
    .version = version({98, topHeight}),
    .balance = moneyBar({650, 17}, 236),
    .add = {"animation/add/add", Lobby, 12_fps, {58, 58}},
    .addAt = {892, 12},
    .notice = {.frame = {"playerInfo_bar_9", Lobby, {540, 34}}, .frameAt = {210, 90, 540, 34},
               .window = {246, 90, 480, 34}, .start = 480, .restart = 480},
    .loudspeaker = {{"loudspeaker", Lobby, {44, 40}}, {204, 87}},
    .topUp = {"animation/chongzhi/chongzhi", Lobby, 12_fps, rowButton},
    .kinds = {"animation/youxifenlei/youxifenlei", Lobby, 12_fps, rowButton},
    .service = {"btn/Btn_Service_nor", Lobby, rowButton},
    .settings = {"btn/Btn_Shop_nor", Lobby, rowButton},
    .rowTop = 544,
    .rowGap = 44,
    .centre = centre,
};

// The row of posters was designed for a stage 1136 wide. The posters' tassels hang below the area that takes touches.
inline constexpr double zoom = stage.width / 1136 * .92, posterGap = 2 * zoom;
inline constexpr Extent posterSize{184, 296};

// The button is as wide as the poster but only 286 * zoom high; on a stage 960 wide zoom is about
// .78, which gives 222 of the poster's 296.
constexpr WalletCategory kind(std::string_view wallet, std::string_view poster) {
    return {.wallet = wallet, .button = {.size = {posterSize.width, 286 * zoom}},
            .poster = {poster, Lobby, 12_fps, posterSize}};
}

inline constexpr WalletCategory kinds[] = {
    kind("online_casino", "gametype/yulecheng/yulecheng"),
    kind("singleplayer_games", "gametype/dianwancheng/dianwancheng"),
    kind("online_games", "gametype/jinbei/jinbei"),
    kind("multiplayer_p2p", "gametype/duorenduizhan/duorenduizhan"),
    kind("", "gametype/jijiangshangxian/jijiangshangxian"),
};

inline constexpr auto places = [] {
    std::array<Spot, std::size(kinds)> row;
    // Steps run from -2 to 2, because step++ yields the old value first. On a stage 960 wide the
    // third poster sits in the middle at (960 - 184) / 2 = 388, with its neighbours about 185.6 to
    // either side. The array takes its length from `kinds`, but the start of -2 centres exactly
    // five posters; another number needs another start.
    for (double step = -2; Spot& place : row)
        place = {(stage.width - posterSize.width) / 2 + step++ * (posterSize.width + posterGap), 214};
    return row;
}();

// A lobby with four tiles in a row. `page` is the length of a page; 0: the list's height.
constexpr StackedSkin lobby(const GameItemSkin& tile, double page = 0) {
    constexpr Picture place{"main_bg", Lobby, stage};
    // The cells of the grid take their size from the tile, so a brand changes both together. A
    // page of 380, as Tamrel has, is two rows of 170 with a gap of 20 after each.
    return {
        .requests = copyWith(LobbyRequests{}, [](auto& s) {
            s.needsFirstReply = s.quietBeneathTables = false;
            s.asksWhenBuilt = true;
        }),
        .personalBar = &bar,
        .home = {.background = place, .categories = kinds, .places = places, .rule = HomeSkin::reordered,
                 .promotions = {.at = {760, topHeight + 10, 188, 92}, .side = Side::Right, .gap = 4}},
        .games = {.background = place,
                  .list = {.at = {0, topHeight, stage.width, stage.height - topHeight - bottomHeight},
                           .turns = PagedGrid::downwards, .tile = tile.size, .columnGap = 10, .rowGap = 20,
                           .padding = {50, 90, 165, 90}, .page = page,
                           .previous = stacked::touch("btn/btnUp", "btn/btnUp_down", {76, 54}, {872, 190}),
                           .next = stacked::touch("btn/btnDown", "btn/btnDown_down", {76, 54}, {872, 400}),
                           .tilesPerArrow = 6},
                  .tile = tile,
                  .spinner = {480, 320},
                  .sortsBySeq = true},
    };
}

// Keeps the addresses of its arguments, not copies, so a temporary must not be passed. The pages
// with personal data are not named here: they are reached through the lobby's personal bar.
inline BrandSkins personalBrandSkins(const LoginSkin& ownLogin, const StackedSkin& ownLobby, const SettingsPageSkin& ownSettings) {
    return {.theme = &lunvarCN_Theme, .login = &ownLogin, .stackedLobby = &ownLobby, .chooser = &chooser, .header = &header,
            .wait = &waiting, .settingsPage = &ownSettings, .popUp = &popUp, .promotions = personalPromotions};
}

}  // namespace personal
