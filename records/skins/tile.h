// Parts that the brands with a tile lobby share.
#pragma once

#include "records/skins/BrandSkins.h"
#include "records/skins/walletCoins.h"

namespace tile {

inline constexpr auto Default = Media::Default;
inline constexpr auto Lobby = Media::Lobby;

inline constexpr Extent stage{960, 640};

inline constexpr std::uint32_t white = 0xffffff, soft = 0xd8d2ea, gold = 0xffd75e, yellow = 0xffea00;

// ---- shared pictures

inline constexpr Picture valueFrame{"coinBg", Lobby, {40, 40}, {15, 15, 10, 10}};

// `down` is only the name of the pressed picture. Pack and size are given once, for `up`, so both
// pictures should have the same shape.
constexpr TouchPictures touch(std::string_view up, std::string_view down, Media pack, Extent size, Spot at) {
    return {.up = {up, pack, size}, .down = down, .at = at};
}

// Changes a copy, so one arrow can serve for both directions: grid() makes the previous arrow out
// of the next one.
constexpr TouchPictures mirrored(TouchPictures button, Spot at) {
    button.at = at;
    button.mirrored = true;
    return button;
}

// ---- the brand's moving logo. Login and lobby show it at different scales and places. It is drawn large enough for
// both.

constexpr ClipArt logoClip(double rate, Extent size) { return {"logo_", Default, rate, size}; }

constexpr Area scaled(const ClipArt& logo, double scale, Spot middle) {
    const double width = logo.size.width * scale, height = logo.size.height * scale;
    return {middle.x - width / 2, middle.y - height / 2, width, height};
}

// Centres the logo on 480, half the stage, with its upper edge at `top`. Half the scaled height is
// added because scaled() expects the middle. The Tolvane logo at .8 and 80 is 448 by 158.4, starts
// at x = 256 and ends at 238.4, above the login's box at 265.
constexpr Area onTop(const ClipArt& logo, double scale, double top) {
    return scaled(logo, scale, {480, top + logo.size.height * scale / 2});
}

// All these clips share the key prefix of logoClip and differ only in rate and size. The scales in
// the screens below refer to these sizes, so a logo of another size needs new scales.
inline constexpr ClipArt tolvaneLogo = logoClip(7, {560, 198}), corvelthLogo = logoClip(15, {430, 152}),
                  ilvernLogo = logoClip(7, {444, 157}), pordaneLogo = logoClip(7, {510, 181}),
                  morvathLogo = logoClip(10, {780, 276}), trennicLogo = logoClip(12, {480, 170});

// Changes only the rate of a copy. The size stays, so the area may be computed from the original
// logo, as the lobbies do.
constexpr ClipArt atRate(double rate, ClipArt logo) {
    logo.rate = rate;
    return logo;
}

// ---- login

inline constexpr PickerRow languageRows[] = {
    {&languages[0], {"lang_english", Default, {46, 34}}},   {&languages[1], {"lang_chinese", Default, {46, 34}}},
    {&languages[2], {"lang_vietnam", Default, {46, 34}}},   {&languages[3], {"lang_indonesia", Default, {46, 34}}},
    {&languages[4], {"lang_thailand", Default, {46, 34}}},
};

// The same languages in the same order as languageRows, for brands whose flags have the shorter
// keys.
inline constexpr PickerRow shortRows[] = {
    {&languages[0], {"lang_en", Default, {46, 34}}}, {&languages[1], {"lang_cn", Default, {46, 34}}},
    {&languages[2], {"lang_vn", Default, {46, 34}}}, {&languages[3], {"lang_id", Default, {46, 34}}},
    {&languages[4], {"lang_th", Default, {46, 34}}},
};

// Relies on Thai being the last of five rows, as in both tables above. The result is a view of the
// same rows, not a copy, and needs at least four of them.
constexpr std::span<const PickerRow> withoutThai(std::span<const PickerRow> rows) { return rows.first(4); }

// ---- lobby: categories

inline constexpr std::string_view slotLists[] = {"singleplayer.games.slot", "singleplayer.games.light",
                                                 "singleplayer.games.race", "singleplayer.games.poker"};
inline constexpr std::string_view casinoLists[] = {"singleplayer.games.casino"};
inline constexpr std::string_view hotLists[] = {"multiplayer.games.feature", "singleplayer.games.feature"};
inline constexpr std::string_view togetherLists[] = {"multiplayer.games.fishing", "multiplayer.games.p2p",
                                                     "multiplayer.games.casino", "multiplayer.games.light"};

constexpr Category category(std::string_view id, std::string_view tile, std::string_view title,
                            std::span<const std::string_view> lists) {
    // Five tiles of 190 by 270 fill the lobby's strip of 950 by 270 exactly, so a sixth category
    // or a wider tile needs another strip. `lists` is a span, so pass an array that lives as long
    // as the category.
    return {id, {tile, Lobby, {190, 270}}, {title, Lobby, {420, 72}}, lists};
}

// This helper and the next four fix the id and the two pictures. The lists are left to the caller,
// as the same tile opens different games in different lobbies.
constexpr Category p2p(std::span<const std::string_view> lists) {
    return category("p2p", "gameType_p2p", "title_p2p", lists);
}
constexpr Category online(std::span<const std::string_view> lists) {
    return category("online", "gameType_online", "title_online", lists);
}
constexpr Category casino(std::span<const std::string_view> lists) {
    return category("casino", "gameType_casino", "title_casino", lists);
}
constexpr Category slot(std::span<const std::string_view> lists) {
    return category("slot", "gameType_slot", "title_slot", lists);
}
constexpr Category hot(std::span<const std::string_view> lists) {
    return category("hot", "gameType_hot", "title_hot", lists);
}

// first(3) takes fishing, p2p and casino but leaves out the light games, which Harnock's p2p
// category includes. The order of togetherLists therefore matters.
inline constexpr Category tolvaneCategories[] = {p2p(std::span{togetherLists}.first(3)), casino(casinoLists),
                                                 slot(slotLists), hot(hotLists)};
inline constexpr Category harnockCategories[] = {p2p(togetherLists), casino(casinoLists), slot(slotLists), hot(hotLists)};
inline constexpr Category corvelthCategories[] = {online(togetherLists), casino(casinoLists), slot(slotLists), hot(hotLists)};

// Some lobbies list all games for a single player under "slot".
inline constexpr std::string_view aloneLists[] = {"singleplayer.games.slot", "singleplayer.games.light",
                                                  "singleplayer.games.race", "singleplayer.games.casino",
                                                  "singleplayer.games.poker"};
// With this list, "casino" opens tables for several players. casinoLists opens those for a single
// player, which the lobbies here put under "slot" through aloneLists.
inline constexpr std::string_view tableLists[] = {"multiplayer.games.casino"};
inline constexpr std::string_view arcadeLists[] = {"multiplayer.games.fishing", "multiplayer.games.light"};
// The same two lists as in hotLists, but with the single-player games first.
inline constexpr std::string_view featureLists[] = {"singleplayer.games.feature", "multiplayer.games.feature"};
inline constexpr std::string_view playerLists[] = {"multiplayer.games.p2p"};
inline constexpr std::string_view numberLists[] = {"singleplayer.games.number"};

inline constexpr Category morvathCategories[] = {slot(aloneLists), casino(tableLists), online(arcadeLists), hot(featureLists),
                                                 p2p(playerLists)};
// "hot" opens the fishing and light games here, not the featured ones. The number games call
// category() directly, as they have no helper of their own.
inline constexpr Category trennicCategories[] = {p2p(playerLists), casino(tableLists), slot(aloneLists), hot(arcadeLists),
                                                 category("number", "gameType_number", "title_number", numberLists)};

// ---- lobby: the bars and the figures on them

inline constexpr Picture figure{"icon_user2", Lobby, {84, 86}};
// The size of the figure in the middle, which has the golden cup, and the size of the two lower figures.
inline constexpr Extent  middleFigure{62, 63}, lowerFigure{49, 49};

// The third value of an entry, if present, is the size shown instead of the picture's own. The
// cups stand within their figures, silver from 626 to 656 in the figure from 616 to 665, so move
// both together. The value frame, from 266 to 526, belongs to the balance that lobbytolvaneScreen
// places at 312.
inline constexpr Placed tolvaneOrnaments[] = {
    {{"headerBg", Lobby, {960, 100}}, {0, 0}},
    {{"bottomBg", Lobby, {960, 92}}, {0, 548}},
    {{"user_pic", Lobby, {66, 66}}, {10, 570}},
    {valueFrame, {266, 585}, {260, 40}},
    {{"icon_chips", Lobby, {44, 44}}, {262, 583}},
    {figure, {616, 566}, lowerFigure},
    {{"cup_silver", Lobby, {40, 40}}, {626, 577}, {30, 30}},
    {figure, {735, 566}, lowerFigure},
    {{"cup_bronze", Lobby, {40, 40}}, {745, 577}, {30, 30}},
    {figure, {669, 554}, middleFigure},
    {{"cup_gold", Lobby, {52, 52}}, {681, 568}, {38, 38}},
};

// The coin box goes from 560 to 860 and its icon ends at 602. The balance of lobbymorvathScreen,
// at 610 to 846, has to stay between them.
inline constexpr Placed morvathOrnaments[] = {
    {{"headerbg", Lobby, {960, 100}}, {0, 0}},
    {{"coinBox", Lobby, {300, 50}}, {560, 10}},
    {{"coinIcon", Lobby, {50, 50}}, {552, 10}},
    {{"userPic", Lobby, {88, 88}}, {12, 566}, {66, 66}},
};

// Right-aligned, with 12 left to the stage's right edge and 4 below.
inline constexpr Caption versionLine{.key = "version", .at = {700, 618, 248, 18}, .size = {13}, .colour = soft,
                                     .side = Side::Right};

// ---- settings: the player above two volumes, password and logout

inline constexpr Placed playerPicture[] = {{{"userPic", Lobby, {88, 88}}, {58, 24}, {70, 70}}};
inline constexpr Placed settingPicture[] = {{{"icon_setting", Lobby, {46, 46}}, {35, 26}}};

// `middle` is the height at which the bar's centre lies. For 152 the caption takes 100 to 132 and
// the bar 144 to 160, which leaves 12 between them.
constexpr VolumeRow volume(std::string_view key, double x, double width, double middle) {
    return {{.key = key, .at = {x, middle - 52, width, 32}, .size = {25}}, {x, middle - 8, width, 16}};
}

// ---- waiting

// A waiting screen with a board, on which the text, the progress and the percentage stand.
constexpr WaitSkin boardWait(const ClipArt& logo, double scale, double top) {
    // Only the logo varies; everything else is fixed around the board, which is centred on 480.
    // The fill lies 4 inside the track on all sides. The emptyWidth of 18 is the sum of the fill's
    // two ends, 9 + 9, which don't stretch, so an empty bar is just these ends.
    return {
        .background = {"loadingBG", Default, stage},
        .logo = logo,
        .logoAt = onTop(logo, scale, top),
        .board = {"LoadingPage/loadingBoard", Default, {134, 110}, {50, 0, 34, 0}},
        .boardAt = {174, 400, 612, 110},
        .text = {.at = {200, 412, 560, 40}, .size = {24}, .side = Side::Centre},
        .track = {"LoadingPage/loadingFrame", Default, {40, 26}, {15, 0, 10, 0}},
        .fill = {"LoadingPage/loadingBar", Default, {26, 18}, {9, 0, 8, 0}},
        .trackAt = {212, 462, 460, 26},
        .fillAt = {216, 466, 452, 18},
        .emptyWidth = 18,
        .percent = {.at = {682, 455, 80, 40}, .size = {24}, .font = "chineseFont"},
    };
}

// A waiting screen with a text on a plain bar, and striped progress below.
constexpr WaitSkin barWait(Picture background, const ClipArt& logo, Area logoAt) {
    // Background and logo area come from the caller, so that a brand can repeat those of its
    // login. The emptyWidth of 20 is again the two ends of the fill, 10 + 10. Fifteen stripes of
    // 37, side by side from 205, end at 760, exactly where the full bar ends; changing the bar's
    // width means changing the stripes as well.
    return {
        .background = background,
        .logo = logo,
        .logoAt = logoAt,
        .board = {"annouceBar", Default, {560, 50}},
        .boardAt = {200, 320, 560, 50},
        .boardAlpha = .7,
        .text = {.at = {200, 320, 560, 50}, .size = {24}, .side = Side::Centre},
        .track = {"loadingBarBg", Default, {42, 18}, {10, 0, 22, 0}},
        .fill = {"loadingBar", Default, {42, 13}, {10, 0, 22, 0}},
        .trackAt = {198, 380, 564, 18},
        .fillAt = {200, 382, 560, 13},
        .emptyWidth = 20,
        .stripe = {"loadingBarPattern", Default, {30, 18}},
        .stripesAt = {205, 380, 37, 18},
        .stripes = 15,
        .stripesAlpha = .6,
    };
}

// ---- login

inline constexpr LoginSkin logintolvaneScreen{
    .background = {"bg", Default, stage},
    .box = {"loginBox", Default, {150, 150}, {65, 65, 20, 20}},
    .logo = tolvaneLogo,
    .logoAt = onTop(tolvaneLogo, .8, 80),
    .boxAt = {300, 265, 360, 320},
    .user = {330, 295, 300, 55},
    .password = {330, 365, 300, 55},
    .button = {330, 435, 300, 55},
    .picker = {330, 505, 300, 55},
    .rows = languageRows,
    .separator = {"login/line", Default, {280, 2}},
};

// Narrows the view in the copied skin. The table keeps its five rows for the other logins.
inline constexpr LoginSkin logintolvaneidScreen = copyWith(logintolvaneScreen, [](auto& s) { s.rows = withoutThai(s.rows); });

inline constexpr LoginSkin loginharnockScreen = copyWith(logintolvaneScreen, [](auto& s) { s.launch = Launch::Query; });

inline constexpr LoginSkin logintrennicScreen = copyWith(logintolvaneScreen, [](auto& s) {
    s.box.key = "loginBoxtrennic";
    s.logo = trennicLogo;
    s.logoAt = onTop(trennicLogo, 1, 75);
    // The four controls keep gaps of 12: user 292 to 347, password 359 to 414, button 426 to 486,
    // picker 498 to 558. Tolvane's gaps are 15, because its button and picker are only 55 high.
    s.user.y = 292;
    s.password.y = 359;
    s.button = {330, 426, 300, 60};
    s.picker = {330, 498, 300, 60};
    // The brand's theme must have this style. trennicTheme does; lunvarTheme doesn't.
    // loginmorvathScreen inherits the setting.
    s.buttonStyle = styles::TRENNIC_BUTTON;
    s.rows = withoutThai(shortRows);
});

inline constexpr LoginSkin loginmorvathScreen = copyWith(logintrennicScreen, [](auto& s) {
    s.background.key = "loginBg";
    // This picture is as high as the login's box, so it stretches only sideways.
    s.box = {"loginBoxtrennic", Default, {160, 320}, {40, 10, 80, 120}};
    s.boxAt = {280, 265, 400, 320};
    s.logo = morvathLogo;
    // The logo is 276 high, so at .6 it ends at 80 + 165.6 = 245.6 and stays above the box at 265.
    s.logoAt = onTop(morvathLogo, .6, 80);
    // Brings Thai back, which the copied Trennic login leaves out.
    s.rows = shortRows;
});

inline constexpr LoginSkin logincorvelthScreen = copyWith(logintolvaneScreen, [](auto& s) {
    s.logo = corvelthLogo;
    s.logoAt = onTop(corvelthLogo, 1.1, 60);
});

inline constexpr LoginSkin loginilvernScreen = copyWith(logintolvaneScreen, [](auto& s) {
    s.logo = ilvernLogo;
    s.logoAt = onTop(ilvernLogo, .8, 80);
});

inline constexpr LoginSkin loginpordaneScreen = copyWith(logintolvaneScreen, [](auto& s) {
    s.logo = pordaneLogo;
    s.logoAt = onTop(pordaneLogo, .8, 80);
});

// ---- lobby

// A page has three columns with two tiles each.
constexpr PagedGrid grid(Area at, double columnGap, double rowGap, std::string_view arrow, std::string_view pressed) {
    // The two arrows lie symmetrically on the stage: 46 remain to the left of the previous one
    // and, since 850 + 64 = 914, also to the right of the next one.
    const TouchPictures next = touch(arrow, pressed, Lobby, {64, 92}, {850, 300});
    // The step from column to column is always 230, and a page is three steps, 690. A larger gap
    // only makes the tiles narrower: 40 gives 190, 35 gives 195. Two rows fill the height, so 460
    // with a rowGap of -5 gives tiles of 232.5 that overlap by 5.
    return {.at = at, .tile = {230 - columnGap, (at.height - rowGap) / 2}, .columnGap = columnGap, .rowGap = rowGap,
            .page = 690, .seconds = 1, .previous = mirrored(next, {46, 300}), .next = next};
}

// The base of most tile lobbies, so a change here reaches each copy that doesn't set the member
// itself. The list, 155 to 835, has to stay between the arrows of grid(), which leave 110 to 850
// free. Jackpot frame and amount are both centred on 480.
inline constexpr TileLobbySkin lobbytolvaneScreen{
    .categories = tolvaneCategories,
    .background = {"bg2", Default, stage},
    .logo = atRate(9, tolvaneLogo),
    .logoAt = scaled(tolvaneLogo, .47, {142, 46}),
    .ornaments = tolvaneOrnaments,
    .notice = {.frame = valueFrame, .frameAt = {288, 11, 504, 38}, .window = {300, 0, 480, 60}, .start = 660,
               .restart = 660, .endsAt = -300, .size = {25}, .colour = white},
    .jackpot = {.frame = {"jackpotBg", Lobby, {490, 102}}, .at = {235, 98},
                .amount = {.at = {333, 112, 294, 65}, .size = {50}, .colour = gold, .side = Side::Centre,
                           .font = "chineseFont"}},
    .strip = {5, 228, 950, 270},
    .title = {480, 78},
    .list = grid({155, 146, 680, 400}, 40, 0, "arrow", "arrow_down"),
    .settings = touch("btn_setting", "btn_setting_down", Lobby, {52, 52}, {896, 4}),
    .back = touch("btn_back", "btn_back_down", Lobby, {58, 58}, {772, 84}),
    .nameLabel = {.key = "username", .at = {80, 574, 172, 28}, .size = fontSize(25, 0, 2), .colour = soft},
    .name = {.at = {80, 602, 172, 34}, .size = fontSize(30, 0, 1)},
    .balance = {.at = {312, 585, 200, 40}, .size = fontSize(30), .colour = gold, .side = Side::Right,
                .font = "chineseFont"},
    .version = versionLine,
};

inline constexpr TileLobbySkin lobbyharnockScreen = copyWith(lobbytolvaneScreen, [](auto& s) {
    s.categories = harnockCategories;
    s.name.size = fontSize(30, 0, 2);
});

inline constexpr TileLobbySkin lobbycorvelthScreen = copyWith(lobbytolvaneScreen, [](auto& s) {
    s.categories = corvelthCategories;
    s.logo = atRate(9, corvelthLogo);
    s.logoAt = scaled(corvelthLogo, .6, {146, 50});
});

// Copies Corvelth's lobby and not Tolvane's, so its first category is "online" instead of "p2p".
inline constexpr TileLobbySkin lobbypordaneScreen = copyWith(lobbycorvelthScreen, [](auto& s) {
    s.logo = atRate(9, pordaneLogo);
    s.logoAt = scaled(pordaneLogo, .52, {146, 46});
});

// Copies Tolvane's lobby, so "p2p" stays the first category and only the logo changes.
inline constexpr TileLobbySkin lobbyilvernScreen = copyWith(lobbytolvaneScreen, [](auto& s) {
    s.logo = atRate(9, ilvernLogo);
    s.logoAt = scaled(ilvernLogo, .6, {146, 46});
});

// The balance stands in the header, the notice below the jackpot, and an open category's title at the bottom.
inline constexpr TileLobbySkin lobbymorvathScreen{
    .categories = morvathCategories,
    .background = {"bg", Default, stage},
    .listBackground = {"bg2", Default, stage},
    .logo = morvathLogo,
    .logoAt = scaled(morvathLogo, .3, {125, 45}),
    .ornaments = morvathOrnaments,
    .notice = {.frame = {"anouceBar", Lobby, {462, 35}}, .frameAt = {249, 204, 462, 35}, .window = {249, 204, 462, 30},
               .start = 528, .restart = 530, .size = {20}, .colour = white},
    .noticeRise = 108,
    .jackpot = {.frames = {"jackpot_", Lobby, 6_fps, {490, 102}}, .at = {235, 96},
                .amount = {.at = {305, 102, 350, 80}, .size = {60}, .colour = gold, .side = Side::Centre,
                           .font = "jp_digital"}},
    .strip = {5, 262, 950, 270},
    .title = {480, 566},
    .list = grid({155, 128, 680, 460}, 35, -5, "buttonRight", "buttonRight_down"),
    .settings = touch("settingBtn", "settingBtn_down", Lobby, {52, 52}, {896, 8}),
    .back = touch("backBtn", "backBtn_down", Lobby, {58, 58}, {872, 96}),
    .nameLabel = {.key = "username", .at = {88, 574, 200, 24}, .size = {18}, .colour = soft},
    .name = {.at = {88, 598, 200, 30}, .size = fontSize(23)},
    .balance = {.at = {610, 10, 236, 50}, .size = fontSize(35), .colour = gold, .side = Side::Right,
                .font = "chineseFont"},
    .version = versionLine,
    .nameFromReply = true,
};

inline constexpr TileLobbySkin lobbytrennicScreen = copyWith(lobbymorvathScreen, [](auto& s) {
    s.categories = trennicCategories;
    s.background.key = "bg2";
    // Removes the separate background that Morvath's lobby sets for an open category.
    s.listBackground = {};
    s.logo = trennicLogo;
    s.logoAt = scaled(trennicLogo, .6, {146, 50});
    // Picture, place and window must keep the same width. With the new x the bar remains centred:
    // 216 + 528 / 2 = 480, as 249 + 462 / 2 was before.
    s.notice.frame.size.width = s.notice.frameAt.width = s.notice.window.width = 528;
    s.notice.frameAt.x = s.notice.window.x = 216;
    s.jackpot.amount.size = {55};
    s.fourD = "4d";
});

// ---- in games

inline constexpr Picture chipsFrame{"chipsBg", Lobby, {51, 51}, {15, 15, 21, 21}};
inline constexpr Picture separator{"line", Lobby, {8, 51}};

// The frame for the balance stretches from 51 to 215, so it reaches from 50 to 265. The separators
// at 290 and 682 stand on either side of the notice, which ilvernHeader puts at 320 to 655.
inline constexpr Placed ilvernHeaderOrnaments[] = {
    {chipsFrame, {50, 9}, {215, 51}},
    {separator, {290, 9}},
    {separator, {682, 9}},
};

// All three designs at the end use this header. The buttons, 58 wide, stand 66 apart and end at
// 953. The notice's window lies 15 inside its frame at both ends, 457 to 740 within 442 to 755,
// and the restart value equals the window's width of 283.
inline constexpr HeaderSkin tolvaneHeader{
    .bar = {"topheader/topBar", Lobby, {10, 70}, {1, 0, 8, 0}},
    .ornaments = balanceFrame,
    .coin = {walletCoins[0], {18, 9}, {52, 52}},
    .balance = {.at = {82, 5, 195, 60}, .size = {34}, .colour = yellow, .side = Side::Right, .font = "chineseFont"},
    .players = Caption{.at = {347, 5, 84, 60}, .size = {32}, .colour = 0x00ff06, .font = "chineseFont"},
    .playersFrame = {headerFrame, {297, 5}, {140, 60}},
    .playersIcon = {{"icons/UserIcon", Lobby, {32, 32}}, {310, 19}},
    .notice = {.frame = headerFrame, .frameAt = {442, 5, 313, 60}, .window = {457, 5, 283, 60}, .start = 265,
               .restart = 283},
    .back = touch("btn_back", "btn_back_down", Lobby, {58, 58}, {763, 6}),
    .info = touch("btn_help", "btn_help_down", Lobby, {58, 58}, {829, 6}),
    .settings = touch("btn_setting2", "btn_setting2_down", Lobby, {58, 58}, {895, 6}),
};

// Sets no caption, frame or icon for the number of players. The balance, 70 to 255, must stay
// inside the frame that the ornaments draw from 50 to 265, and the coin overlaps that frame's left
// end.
inline constexpr HeaderSkin ilvernHeader{
    .bar = {"gameHeaderBg", Lobby, {70, 70}, {15, 15, 40, 40}},
    .ornaments = ilvernHeaderOrnaments,
    .coin = {{"icon_chips", Lobby, {44, 44}}, {20, 14}},
    .balance = {.at = {70, 9, 185, 51}, .size = {30}, .colour = yellow, .side = Side::Right, .font = "chineseFont"},
    .notice = {.frame = chipsFrame, .frameAt = {320, 9, 335, 51}, .window = {320, 9, 335, 51}, .start = 345,
               .restart = 345},
    .back = touch("btn_back2", "btn_back2_down", Lobby, {100, 51}, {708, 9}),
    .info = touch("btn_help", "btn_help_down", Lobby, {51, 51}, {820, 9}),
    .settings = touch("btn_setting2", "btn_setting2_down", Lobby, {51, 51}, {890, 9}),
};

// ---- waiting

inline constexpr WaitSkin tolvaneWait = boardWait(tolvaneLogo, 1.1, 100);
// The scales suit the logos' sizes: at 100 from the top, the three logos of boardWait end at
// 317.8, 320.8 and 312.5, all above the board at 400.
inline constexpr WaitSkin morvathWait = boardWait(morvathLogo, .8, 100);
inline constexpr WaitSkin trennicWait = boardWait(trennicLogo, 1.25, 100);
// This and the next two use the same logo, scale and top as the brand's login, so the logo stays
// in place when one screen follows the other. Change them together.
inline constexpr WaitSkin corvelthWait = barWait({"bg", Default, stage}, corvelthLogo, onTop(corvelthLogo, 1.1, 60));
inline constexpr WaitSkin ilvernWait = barWait({"bg", Default, stage}, ilvernLogo, onTop(ilvernLogo, .8, 80));
inline constexpr WaitSkin pordaneWait = barWait({"bg", Default, stage}, pordaneLogo, onTop(pordaneLogo, .8, 80));

// ---- settings

inline constexpr SettingsSkin dravikSettings{
    .sizeInLobby = {510, 350},
    .sizeInGame = {510, 350},
    .ornaments = playerPicture,
    .title = {.key = "username", .at = {140, 30, 300, 26}, .size = {20}, .colour = soft},
    .name = {.at = {140, 56, 300, 34}, .size = fontSize(25)},
    .bar = {"Setting/adjustBg", Lobby, {26, 16}, {10, 0, 6, 0}},
    .knob = {"Setting/adjustBtn", Lobby, {46, 46}},
    .music = volume("backgroundmusic", 65, 370, 152),
    .effects = volume("soundeffect", 65, 370, 226),
    .silentX = 85,
    .close = touch("Setting/closeBtn", "Setting/closeBtn_down", Lobby, {54, 54}, {440, 16}),
    .changePassword = touch("resetpwBtn", "resetpwBtn_down", Lobby, {200, 60}, {44, 266}),
    .logOut = touch("logoutBtn", "logoutBtn_down", Lobby, {200, 61}, {266, 266}),
};

// Takes the close button's pictures from the Default pack instead of Lobby; its size and place
// stay the same.
inline constexpr SettingsSkin tolvaneSettings = copyWith(dravikSettings, [](auto& s) {
    s.close = touch("closeBtn", "closeBtn_down", Default, {54, 54}, {440, 16});
});

// The two lower buttons end at 330, so the height in the lobby must be more than that. They leave
// 18 at both sides of the 455. The close button is 16 from the top and right edges, as in
// dravikSettings, and silentX lies 20 right of the bars' left end in both; move it along with the
// bars.
inline constexpr SettingsSkin corvelthSettings{
    .sizeInLobby = {455, 350},
    .sizeInGame = {455, 300},
    .ornaments = settingPicture,
    .title = {.key = "gamesetting", .at = {92, 26, 280, 46}, .size = {30}},
    .bar = {"soundLine", Default, {26, 16}, {10, 0, 6, 0}},
    .knob = {"soundDrag", Default, {46, 46}},
    .music = volume("backgroundmusic", 35, 390, 145),
    .effects = volume("soundeffect", 35, 390, 225),
    .silentX = 55,
    .close = touch("closeBtn", "closeBtn_down", Default, {54, 54}, {385, 16}),
    .changePassword = touch("btn_changepassword", "btn_changepassword_down", Lobby, {204, 56}, {18, 274}),
    .logOut = touch("btn_logout", "btn_logout_down", Lobby, {204, 56}, {233, 274}),
};

// ---- table chooser

inline constexpr ChooserSkin dravikChooser{
    .frame = {70, 90, 820, 460},
    .list = {110, 158, 740, 348},
    .close = touch("Setting/closeBtn", "Setting/closeBtn_down", Lobby, {54, 54}, {830, 100}),
    .spinner = {480, 320},
    .loading = loadingTables(355),
    .room = roomTile,
};

inline constexpr ChooserSkin tolvaneChooser = copyWith(dravikChooser, [](auto& s) {
    s.close = touch("closeBtn", "closeBtn_down", Default, {54, 54}, {824, 98});
});

inline constexpr ChooserSkin fenwiseChooser = copyWith(dravikChooser, [](auto& s) {
    s.frame = {100, 95, 760, 450};
    // The list keeps the x and width of dravikChooser, as the room tiles are copied from there
    // too. In the narrower frame, 100 to 860, this leaves 10 on either side.
    s.list = {110, 170, 740, 359};
    s.close = touch("closeBtn", "closeBtn_down", Default, {54, 54}, {793, 105});
    s.spinner = {480, 310};
    // Moves up by 10 together with the spinner, so the text remains 35 below it.
    s.loading = loadingTables(345);
    s.genre = "";
});

// ---- pop-ups

inline constexpr PopUpSkin tolvanePopUp{
    .frame = shippedFrame,
    .close = touch("closeBtn", "closeBtn_down", Default, {54, 54}, {}),
};

// The close button has no place of its own here. At a scale of .8 its 54 shrink to 43.2, and
// dravikPopUp inherits this.
inline constexpr PopUpSkin trennicPopUp{
    .frame = {"Setting/settingBg", Lobby, {178, 178}, {50, 50, 78, 78}},
    .close = copyWith(touch("Setting/closeBtn", "Setting/closeBtn_down", Lobby, {54, 54}, {}),
                      [](auto& button) { button.scale = .8; }),
};

// Keeps the key but expects a larger picture, so size and slice have to change together: 90 + 100
// + 90 = 280, where Trennic's is 50 + 78 + 50 = 178.
inline constexpr PopUpSkin dravikPopUp = copyWith(trennicPopUp, [](auto& s) {
    s.frame.size = {280, 280};
    s.frame.slice = {90, 90, 100, 100};
});

// ---- the three designs

inline constexpr BrandSkins tolvane{
    .theme = &lunvarTheme,
    .login = &logintolvaneScreen,
    .tileLobby = &lobbytolvaneScreen,
    .chooser = &tolvaneChooser,
    .header = &tolvaneHeader,
    .wait = &tolvaneWait,
    .settings = &tolvaneSettings,
    .popUp = &tolvanePopUp,
};

// Needs trennicTheme because its login button asks for TRENNIC_BUTTON. The members are pointers to
// shared constants, so a change to tolvaneHeader, for example, shows in all three designs.
inline constexpr BrandSkins morvath{
    .theme = &trennicTheme,
    .login = &loginmorvathScreen,
    .tileLobby = &lobbymorvathScreen,
    .chooser = &dravikChooser,
    .header = &tolvaneHeader,
    .wait = &morvathWait,
    .settings = &dravikSettings,
    .popUp = &dravikPopUp,
};

// Shares theme, header and pop-up with `tolvane`. Login, lobby, chooser, waiting screen and
// settings are its own choice.
inline constexpr BrandSkins corvelth{
    .theme = &lunvarTheme,
    .login = &logincorvelthScreen,
    .tileLobby = &lobbycorvelthScreen,
    .chooser = &fenwiseChooser,
    .header = &tolvaneHeader,
    .wait = &corvelthWait,
    .settings = &corvelthSettings,
    .popUp = &tolvanePopUp,
};

}  // namespace tile
