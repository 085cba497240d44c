// Parts that the brands with a stacked lobby share. Each brand's own file contains the differences.
#pragma once

#include <array>

#include "records/skins/BrandSkins.h"

namespace stacked {

using enum Media;

// The number 480 in the formulas below is half of this width. It's written out there, so a stage
// of another width would need each of them changed as well.
inline constexpr Extent        stage{960, 640};
inline constexpr std::uint32_t yellow = 0xffea00, golden = 0xffe400, lightGrey = 0xd8d8d8;

// A button of pictures. A touch counts only if it also ends on the button.
constexpr TouchPictures touch(std::string_view up, std::string_view down, Extent size, Spot at) {
    return {.up = {up, Lobby, size}, .down = down, .at = at, .mayEndOutside = false};
}

// A plain button of the theme, with words or an icon.
constexpr TouchPictures worded(std::string_view label, Area at) {
    // The size goes into `themed` instead of a picture, and `up` and `down` stay empty.
    return {.at = {at.x, at.y}, .themed = {at.width, at.height}, .label = label};
}
constexpr TouchPictures logOutButton(Area at) {
    // copyWith works on a copy, so just the style differs from other worded buttons.
    return copyWith(worded("logout", at), [](auto& button) { button.style = styles::RED_BUTTON; });
}
constexpr TouchPictures iconic(Picture icon, Area at) {
    // The icon keeps its own size, apart from that of the button: the gear of 40 by 40 sits in
    // buttons of 60 and of 78.
    return {.up = icon, .at = {at.x, at.y}, .themed = {at.width, at.height}};
}

inline constexpr Picture gear{"icons/settingIcon", Lobby, {40, 40}}, userIcon{"icons/UserIcon", Lobby, {32, 32}};

// ---- the brand's moving logo, `width` units wide, in the middle between left and right

constexpr ClipArt logo(double rate) { return {"logo_", Default, rate, {480, 170}}; }
// The height follows from the width by the clip's proportions of 480 to 170, so the logo is never
// distorted. A width of 288 gives x = 480 - 144 = 336 and a height of 288 * 170 / 480 = 102.
constexpr Area    logoAt(double top, double width = 480) { return {480 - width / 2, top, width, width * 170 / 480}; }

// ---- login

inline constexpr Extent    flagSize{46, 34};
// The order counts: indonesianLogin picks its row by position, so a row inserted before the fourth
// would give it another language.
inline constexpr PickerRow languageRows[] = {
    {&languages[0], {"login/EN", Default, flagSize}}, {&languages[1], {"login/CN", Default, flagSize}},
    {&languages[2], {"login/VN", Default, flagSize}}, {&languages[3], {"login/ID", Default, flagSize}},
    {&languages[4], {"login/TH", Default, flagSize}},
};

// The inner area leaves margins of 30: 30 + 312 + 30 = 372 and 30 + 262 + 30 = 322. The same board
// also frames the pop-ups, so a change here reaches them too.
inline constexpr Picture loginBoard{"login/loginBoard", Default, {372, 322}, {30, 30, 312, 262}};

// The login's four controls, one below the other in the box.
constexpr LoginSkin boxed(LoginSkin login, Picture box, double top) {
    // The box is centred on the stage, and the controls keep 20 units from its sides. For
    // loginBoard, 372 wide, that gives left = 294, x = 314 and width = 332.
    const double left = 480 - box.size.width / 2, x = left + 20, width = box.size.width - 40;
    login.box = box;
    login.boxAt = {left, top, box.size.width, box.size.height};
    // The controls stand 10 units apart. With top = 88 they start at 108, 178, 248 and 324, and
    // the last ends at 390, which is 20 above the lower edge of a box 322 high. The offsets don't
    // follow the box's height, so a lower box would need others.
    login.user = {x, top + 20, width, 60};
    login.password = {x, top + 90, width, 60};
    login.button = {x, top + 160, width, 66};
    login.picker = {x, top + 236, width, 66};
    return login;
}

// The board reaches from 88 to 410, so the logo at 420 lies just below it.
inline constexpr LoginSkin panelLogin = boxed({.background = {"loginBg", Default, stage},
                                               .logo = logo(7),
                                               .logoAt = logoAt(420),
                                               .rows = languageRows,
                                               .separator = {"login/line", Default, {280, 2}},
                                               .keepsReply = true},
                                              loginBoard, 88);

// Differs from panelLogin only in the source of the live flag. Changes to panelLogin reach this
// login and the Indonesian one.
inline constexpr LoginSkin loginScreen = copyWith(panelLogin, [](auto& s) { s.live = LiveFlag::FromReply; });

inline constexpr LoginSkin indonesianLogin = copyWith(panelLogin, [](auto& s) {
    // Keeps one row, the fourth, whose picture is login/ID. The span is a view into languageRows,
    // so nothing is copied and that array must stay in place.
    s.rows = s.rows.subspan(3, 1);
    s.nickname = true;
});

// ---- waiting

constexpr WaitSkin wait(Area logoAt, Spot board) {
    // The parts of the board are placed relative to its corner, so a brand can move them together
    // by passing another spot.
    const auto [x, y] = board;
    // The fill lies 9 units inside the track on each side: 460 - 442 and 30 - 12 are both 18. The
    // empty width of 8 equals the two ends of the fill's picture, 4 units each beside a middle of
    // 12. With the board at {170, 343}, the track starts at {208, 401} and the fill at {217, 410}.
    return {
        .background = {"loadingBG", Default, stage},
        .logo = logo(7),
        .logoAt = logoAt,
        .board = {"LoadingPage/loadingBoard", Default, {134, 110}, {50, 0, 34, 0}},
        .boardAt = {x, y, 612, 110},
        .text = {.at = {x + 26, y + 14, 560, 40}, .size = {24}, .side = Side::Centre},
        .track = {"LoadingPage/loadingFrame", Default, {40, 30}, {15, 0, 11, 0}},
        .fill = {"LoadingPage/loadingBar", Default, {20, 12}, {4, 0, 12, 0}},
        .trackAt = {x + 38, y + 58, 460, 30},
        .fillAt = {x + 47, y + 67, 442, 12},
        .emptyWidth = 8,
        .percent = {.at = {x + 503, y + 53, 70, 40}, .size = {24}, .font = "chineseFont"},
    };
}

// A logo of the default width is 170 high, so it ends at 290 and leaves 53 units above the board.
inline constexpr WaitSkin pelloryWait = wait(logoAt(120), {170, 343});

// ---- settings

constexpr VolumeRow volume(std::string_view key, double top) {
    // The slider starts 40 units below the top of its caption, which is 30 high. For top = 80
    // that's a caption from 80 to 110 and a slider from 120 to 150, so rows need steps of more
    // than 70.
    return {{.key = key, .at = {60, top, 394, 30}, .size = {25}, .colour = lightGrey}, {62, top + 40, 390, 30}};
}

// The third value replaces the picture's own size: the gear shrinks from 40 to 32. It ends at 156,
// just before the title's text at 160. The plate is centred in the window: 72 + 370 / 2 = 514 / 2.
inline constexpr Placed settingsHead[] = {{titlePlate, {72, 21}, {370, 53}}, {gear, {124, 30}, {32, 32}}};

// The two heights differ because of the log-out button, which spans 280 to 350 and so has room in
// the lobby's 404 but not in a game's 300. The lower slider ends at 230 and fits both.
inline constexpr SettingsSkin sliderSettings{
    .sizeInLobby = {514, 404},
    .sizeInGame = {514, 300},
    .ornaments = settingsHead,
    .title = {.key = "gamesetting", .at = {160, 24, 230, 42}, .size = {28}, .side = Side::Centre, .outlined = true},
    .bar = {"setting/maxtrack", Lobby, {158, 30}, {10, 0, 138, 0}},
    .knob = {"setting/adjustBtn", Lobby, {46, 46}},
    .music = volume("backgroundmusic", 160),
    .effects = volume("soundeffect", 80),
    .slider = {{.filled = {"setting/mintrack", Lobby, {119, 30}, {10, 0, 99, 0}}, .step = .01}},
    .close = copyWith(commonClose, [](auto& close) { close.at = {442, 14}; }),
    .logOut = logOutButton({82, 280, 350, 70}),
};

// The arrow needs a slider to be present, which sliderSettings provides. Without one, this
// constant wouldn't compile. The step is ten times as coarse as in sliderSettings, which itself
// stays unchanged.
inline constexpr SettingsSkin pellorySettings = copyWith(sliderSettings, [](auto& s) { s.slider->step = .1; });

// ---- in games

inline constexpr HeaderSkin pelloryHeader{
    .bar = {"topheader/topBar", Lobby, {10, 70}, {1, 0, 8, 0}},
    .ornaments = balanceFrame,
    .coin = {{}, {18, 9}, {52, 52}},
    .balance = {.at = {82, 5, 195, 60}, .size = {40}, .colour = yellow, .side = Side::Right, .font = "chineseFont"},
    .players = Caption{.at = {349, 5, 0, 60}, .size = {40}, .colour = 0x00ff06, .font = "chineseFont"},
    .playersFrame = {headerFrame, {297, 5}, {67, 60}},
    .playersIcon = {userIcon, {312, 19}},
    .notice = {.frame = headerFrame, .frameAt = {369, 5, 321, 60}, .window = {384, 5, 291, 60}, .start = 265,
               .restart = 291},
    .back = worded("back", {695, 5, 130, 60}),
    .info = iconic({"icons/InfoIcon", Lobby, {40, 40}}, {830, 5, 60, 60}),
    .settings = iconic(gear, {895, 5, 60, 60}),
};

// Here the header names its own settings pop-up, while pelloryHeader, which the room lobby's
// brands use, leaves that field at its default.
inline constexpr HeaderSkin sliderHeader = copyWith(pelloryHeader, [](auto& s) { s.settingsPopUp = &sliderSettings; });

// ---- pop-ups

inline constexpr PopUpSkin pelloryPopUp{.frame = loginBoard, .close = commonClose};

constexpr ChooserSkin roomList(TouchPictures close) {
    constexpr Area frame{105, 125, 750, 390};
    // The scale has to be set before `side` is worked out, since the place depends on the size as
    // shown. The parameter is a copy, so the caller's button keeps its scale.
    close.scale = .7;
    const double side = close.up.size.width * close.scale;
    // Three quarters of the button's width lie within the frame's right edge, and a quarter of its
    // height above the top. A square button of 60 shrinks to 42 and lands at x = 855 - 31.5 =
    // 823.5 and y = 125 - 10.5 = 114.5.
    close.at = {frame.x + frame.width - side * .75, frame.y - side * .25};
    return {.frame = frame,
            .list = {frame.x + 5, frame.y + 40, 740, 333},
            .close = close,
            .spinner = {480, 310},
            .loading = loadingTables(345),
            .room = roomTile};
}

inline constexpr ChooserSkin pelloryRooms = roomList(commonClose);

inline constexpr GameTitleOption gameTitles[] = {
    {"casino_texas_multiplayer", "blinds", "buyin", "minbet-maxbet", "minbuy-maxbuy", "onlineuser/8"},
    {"casino_doudizhu_multiplayer", "minbet", "buyin", "minbet", "maxbuy", "onlineuser/3"},
    {"casino_groupbull_multiplayer", "minbet", "buyin", "minbet", "maxbuy", "onlineuser"},
    {"casino_mahjongmy_multiplayer", "minbet", "buyin", "minbet", "maxbuy", "onlineuser/3"},
    {"p2p_gaple_multiplayer", "minbet", "buyin", "minbet", "maxbuy", "onlineuser/4"},
    {"p2p_thebull_multiplayer", "minbet", "buyin", "minbet", "maxbuy", "onlineuser/6"},
    {"p2p_domino_multiplayer", "minbet", "buyin", "maxbet", "minbuy-maxbuy", "onlineuser/6"},
    {"p2p_13cards_multiplayer", "minbet", "buyin", "maxbet", "maxbuy", "onlineuser/4"},
    {"p2p_bigsmall_multiplayer", "minbet", "buyin", "maxbet", "minbuy-maxbuy", "onlineuser/8"},
    {"p2p_pokergoal_multiplayer", "minbet", "buyin", "maxbet", "minbuy-maxbuy", "onlineuser/8"},
    {"p2p_bigdig_multiplayer", "minbet", "buyin", "maxbet", "maxbuy", "onlineuser/4"},
};

// Leaves margins of 20 in a picture of 78 by 75: 20 + 38 + 20 and 20 + 35 + 20. The raised and the
// pressed picture share it, so both need the same size and borders.
inline constexpr Area greenSlice{20, 20, 38, 35};

// Both backgrounds measure 760 by 440, and a top of 100 centres them in the stage's height: (640 -
// 440) / 2.
inline constexpr TablePickerSkin tablePicker{
    .gameTitles = gameTitles,
    .general = {"p2ptable/generalSelect", Lobby, {760, 440}},
    .privately = {"p2ptable/privateSelect", Lobby, {760, 440}},
    .top = 100,
    .reconnect = {"p2ptable/btnGreen", Lobby, {78, 75}, greenSlice},
    .reconnectDown = {"p2ptable/btnGreen_Down", Lobby, {78, 75}, greenSlice},
    .titleFolder = "p2ptable/p2pTitle/",
    .headCell = {"p2ptable/listingFrame", Lobby, {40, 42}, {10, 0, 20, 0}},
    .playersIcon = userIcon,
    .cell = typingFrame,
    .chosen = {"p2ptable/p2pListingSelectFrame", Lobby, {52, 49}, {10, 10, 32, 29}},
};

// ---- lobby: the bar

inline constexpr Extent walletButtonSize{84, 84}, liveSize{78, 78};

inline constexpr Picture coinBar{"coinBar", Lobby, {224, 44}};
// The bar ends exactly at the stage's lower edge, 528 + 112 = 640. The coin bar covers x from 57
// to 281, and the balance's text in the bar skin, from 98 to 270 at the same height, has to stay
// within it.
inline constexpr Placed  bottomBar[] = {{{"btmBar", Lobby, {960, 112}}, {0, 528}}, {coinBar, {57, 582}}};

constexpr NoticeBar notice(double top) {
    // Equal margins at both sides give a width of 960 - 2 * 146 = 668. Frame, window, start and
    // restart use the same value, so a new margin adjusts them together.
    constexpr double margin = 146, width = stage.width - 2 * margin;
    return {.frame = {"anouceBar", Lobby, {width, 32}}, .frameAt = {margin, top, width, 32},
            .window = {margin, top, width, 32}, .start = width, .restart = width};
}

constexpr TouchPictures liveButton(Spot at) {
    return touch("livegame/liveCasinoBtn", "livegame/liveCasinoBtn_down", liveSize, at);
}

// The wallet and top-up buttons mirror each other, 10 units from the stage's edges: 866 + 84 =
// 950. The settings button ends at 950 too. The logo, 102 high, runs from 538 down to the lower
// edge at 640.
inline constexpr BarSkin bar{
    .ornaments = bottomBar,
    .logo = logo(9),
    .logoAt = logoAt(538, 288),
    .name = {.at = {100, 552, 180, 30}, .size = fontSize(23), .outlined = true},
    .balance = {.at = {98, 582, 172, 44}, .size = fontSize(30), .colour = yellow, .side = Side::Right,
                .font = "chineseFont"},
    .version = {.key = "version", .at = {18, 4, 124, 22}, .size = {13}, .outlined = true},
    .notice = notice(0),
    .wallet = {{"btn/walletBtn/walletBtn0", Lobby, 12_fps, walletButtonSize}, {"btn/walletBtn/walletBtn_Down", Lobby, walletButtonSize},
               {10, 546}},
    .topUp = {{"btn/topupBtn/memberTopUpBtn0", Lobby, 12_fps, walletButtonSize},
              {"btn/topupBtn/memberTopUpBtn_Down", Lobby, walletButtonSize},
              {866, 546}},
    .settings = iconic(gear, {872, 32, 78, 78}),
};

// ---- lobby: the home page

inline constexpr Extent categorySize{220, 170};

// Without a title, the title's picture still has its size but an empty key, so test the key, not
// the size, to tell whether there is one.
constexpr WalletCategory category(std::string_view wallet, std::string_view button, std::string_view title = {}) {
    return {wallet, {button, Lobby, categorySize}, {title, Lobby, {336, 58}}};
}

// The last entry has no wallet and no title, just a button. Code that looks up a wallet must allow
// for the empty name.
inline constexpr WalletCategory categories[] = {
    category("singleplayer_games", "gametype/slotnGames", "gametype/singleplayer_games"),
    category("online_casino", "gametype/onlineCasino", "gametype/online_casino"),
    category("multiplayer_p2p", "gametype/p2p", "gametype/multiplayer_p2p"),
    category("online_games", "gametype/onlineGames", "gametype/online_games"),
    category("number_games", "gametype/numberGames", "gametype/number_games"),
    category("", "gametype/comingSoon"),
};

// `top` is the upper edge of the digits. The last two digits are smaller, and end 70 units before the panel's right
// edge.
constexpr JackpotPanel jackpot(std::string_view bulbs, Extent size, double pageTop, double top, Spot banner) {
    // Room for the two last digits, 54 wide, and the 70 units after them. In a panel of 440 they
    // start at 316, and the larger digits take the 260 units before that, from 56. These places
    // count from the panel's corner, not the stage's.
    const double small = size.width - 70 - 54;
    return {.panel = {{"jackpot", Lobby, size}, {480 - size.width / 2, pageTop + 2}},
            .bulbs = {bulbs, Lobby, 6_fps, size},
            .digits = {.at = {small - 260, top, 260, 60}, .size = {48}, .colour = golden, .side = Side::Right,
                       .font = "jp_digital"},
            .lastDigits = {.at = {small, top + 8, 54, 50}, .size = {40}, .colour = golden, .side = Side::Right,
                           .font = "jp_digital"},
            .banner = {banner.x, banner.y, 358, 153}};
}

// The places of five categories around the jackpot's panel: two at its sides, which overlap it by `overlap` units, one
// below it, and two at its lower corners.
constexpr std::array<Spot, 5> placesAround(const Placed& panel, double overlap) {
    // For Pellory's panel, at {260, 34} and 440 wide, left is 40 and right is 700. With an overlap
    // of 10, the places are {50, 150}, {690, 150}, {370, 350}, {110, 322} and {630, 322}.
    const double left = panel.at.x - categorySize.width, right = panel.at.x + panel.picture.size.width;
    // Takes back the 2 units that jackpot adds to the page's top, so the offsets below count from
    // the page's top. Change both together.
    const double top = panel.at.y - 2;
    return {{{left + overlap, top + 118}, {right - overlap, top + 118}, {480 - categorySize.width / 2, top + 318},
             {left + 70, top + 290}, {right - 70, top + 290}}};
}

inline constexpr double       pageTop = 32;  // the notice lies above this height
inline constexpr JackpotPanel pelloryJackpot = jackpot("lightBulb/lightBulb", {440, 300}, pageTop, 34, {41, 125});
// Derived from the finished panel, so a wider or lower panel moves the categories with it. The
// three constants build on each other and must stay in this order.
inline constexpr auto         places = placesAround(pelloryJackpot.panel, 10);

// ---- lobby: the lists

constexpr PageHead head(Picture plate, double pageTop, double backTop) {
    // The back button has its own height, so a brand can shift it without moving the plate. The
    // plate is centred by its own width and needs no change when another picture is used.
    return {worded("back", {10, backTop, 147, 76}), {plate, {480 - plate.size.width / 2, pageTop + 5}}};
}

// The tile's size comes from the default GameItemSkin, so the grid follows a change there. Pages
// turn downwards, hence the arrows up and down, which stand 10 units right of the grid's edge at
// 860.
inline constexpr PagedGrid gameGrid{
    .at = {80, 115, 780, 402},
    .turns = PagedGrid::downwards,
    .tile = GameItemSkin{}.size,
    .columnGap = 30,
    .rowGap = 30,
    .padding = {20, 15, 22, 15},
    .page = 390,
    .previous = touch("btn/btnUp", "btn/btnUp_down", {76, 54}, {870, 180}),
    .next = touch("btn/btnDown", "btn/btnDown_down", {76, 54}, {870, 364}),
};

inline constexpr Extent  platformSize{210, 300};
inline constexpr Picture platformIcons[] = {
    {"livegame/liveGameIcon/playtech", Lobby, platformSize},    {"livegame/liveGameIcon/ag", Lobby, platformSize},
    {"livegame/liveGameIcon/gameart", Lobby, platformSize},     {"livegame/liveGameIcon/allbet", Lobby, platformSize},
    {"livegame/liveGameIcon/spadegaming", Lobby, platformSize}, {"livegame/liveGameIcon/beteast", Lobby, platformSize},
    {"livegame/liveGameIcon/ultraplay", Lobby, platformSize},
};

constexpr LiveRoomSkin liveRoom(PageHead head, double middle) {
    // Three tiles, each with one gap: 3 * (210 + 24) = 702, so left = 480 - 351 = 129. The sides'
    // padding of 12 is half a gap, which makes 12 + 210 + 24 + 210 + 24 + 210 + 12 fill the width
    // exactly. A page equal to the width thus moves by three whole tiles.
    constexpr double width = 3 * (platformSize.width + 24), left = 480 - width / 2;
    constexpr Extent arrow{64, 92};
    // `middle` is the height of the list's centre. The list reaches 200 units up and down from it,
    // and the padding of 50 leaves just the 300 of a tile. The arrows, 92 high, are centred by the
    // 46 and touch the list's sides: they start at 65 and 831.
    const PagedGrid  list{
        .at = {left, middle - 200, width, 400}, .tile = platformSize, .columnGap = 24, .padding = {50, 12, 50, 12},
        .page = width,
        .previous = touch("livegame/leftBtn", "livegame/leftBtn_down", arrow, {left - 64, middle - 46}),
        .next = touch("livegame/rightBtn", "livegame/rightBtn_down", arrow, {left + width, middle - 46})};
    return {.head = head,
            .title = {"livegame/live_games", Lobby, {336, 58}},
            .rooms = {.list = list, .icons = platformIcons}};
}

// ---- the lobby

inline constexpr StackedSkin walletLobby{
    .bar = bar,
    .home = {.background = {"bg", Lobby, stage},
             .jackpot = pelloryJackpot,
             .categories = categories,
             .places = places,
             .promotions = {.at = {10, pageTop, 248, 106}}},
    .games = {.background = {"bg2", Lobby, stage},
              .head = head(titlePlate, pageTop, pageTop),
              .list = gameGrid,
              .stand = {"gametype/stand", Lobby, {440, 432}},
              .spinner = {480, 352},
              .picker = &tablePicker,
              .fourD = "tessory"},
    .settingsPopUp = &sliderSettings,
};

// Starts from a copy of walletLobby, so whatever isn't set here, such as the jackpot and the game
// grid, follows changes made there.
inline constexpr StackedSkin lobbyNewScreen = copyWith(walletLobby, [](auto& s) {
    s.requests.treasureBox = true;
    // Ends at 792 + 78 = 870, just before the settings button at 872.
    s.bar.live = liveButton({792, 32});
    // Uses the head of the games page, so the back button and plate don't jump between the two
    // lists. A change to that head in this function has to come before this line.
    s.live = std::optional{liveRoom(s.games.head, 296)};
    // Removes the pointer to sliderSettings that came with the copy.
    s.settingsPopUp = nullptr;
});

// ---- a brand

// The skins that most brands with a stacked lobby share. Login and lobby are the brand's own.
inline BrandSkins stackedBrandSkins(const LoginSkin& login, const StackedSkin& lobby) {
    // Keeps the addresses of `login` and `lobby`, so both must outlive the result. Pass constants
    // such as loginScreen, never temporaries, which would leave dangling pointers. The call to
    // first(3) needs a row of at least three promotions.
    return {.theme = &ExtendedCorvalithTheme,
            .login = &login,
            .stackedLobby = &lobby,
            .chooser = &pelloryRooms,
            .header = &sliderHeader,
            .wait = &pelloryWait,
            .settings = &pellorySettings,
            .popUp = &pelloryPopUp,
            .wallet = &pelloryWallet,
            .promotions = pelloryPromotions.first(3)};
}

}  // namespace stacked
