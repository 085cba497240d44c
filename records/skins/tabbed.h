// Parts that the brands with a tabbed lobby share. Each brand's own file contains the differences.
#pragma once

#include <algorithm>
#include <array>

#include "records/skins/stacked.h"

namespace tabbed {

using enum Media;
using stacked::golden, stacked::logOutButton, stacked::logoAt, stacked::flagSize, stacked::stage, stacked::touch, stacked::worded, stacked::yellow;

constexpr ClipArt logo(double rate, std::string_view prefix = "logo") { return {prefix, Default, rate, {480, 170}}; }

// ---- login

constexpr std::array<PickerRow, 5> languageRows(const std::array<std::string_view, 5>& flags) {
    std::array<PickerRow, 5> rows;
    // Flag i goes with language i, so the caller must list the flags in the order of `languages`.
    // Each row holds a pointer into `languages`, not a copy.
    for (std::size_t i = 0; i < rows.size(); ++i) rows[i] = {&languages[i], {flags[i], Default, flagSize}};
    return rows;
}

// The login's four controls, one below the other. `first` is the area of the uppermost one.
constexpr LoginSkin boxed(LoginSkin login, Area first, double gap) {
    constexpr double high = 66;
    // All four areas start as copies of `first`, so x and width stay equal and the lines below
    // change only y and height. With first = {300, 200, 360, 60} and a gap of 10, the password
    // stands at 270, the button at 340 and the picker at 416.
    login.user = login.password = login.button = login.picker = first;
    login.password.y += first.height + gap;
    login.button.y = login.password.y + first.height + gap;
    // Adds `high` and not the first area's height, since the button above the picker is 66 high.
    login.picker.y = login.button.y + high + gap;
    login.button.height = login.picker.height = high;
    login.keepsReply = true;
    return login;
}

inline constexpr Picture rowLine{"LoginPage/line", Default, {280, 2}};

// ---- waiting

struct WaitDesign {
    Picture background;
    ClipArt logo;
    double  logoTop;
    Picture track, fill;
    // The width of the whole track. The fill is 18 narrower, and the percentage beside the bar
    // isn't included.
    double  barWidth;
    // If true, the bar is centred alone and the separate percentage gets a width of 0.
    bool    percentInText = false;
};

// The bar and the percentage stand together in the middle of their board.
constexpr WaitSkin wait(const WaitDesign& design) {
    // Centres bar and percentage on 480, the middle of a stage 960 wide. The 75 is the
    // percentage's 70 plus the 5 before it. A bar of 405 gives whole = 480 and left = 240, and the
    // percentage then goes from 650 to 720, where `whole` ends.
    const double width = design.barWidth, whole = width + (design.percentInText ? 0 : 75), left = 480 - whole / 2,
                 top = design.logoTop + 200;
    // The board reaches 38 past both ends of its content. The fill lies 9 inside the track on all
    // sides: 9 above, 12 high and 9 below make the track's 30. Change both areas together.
    return {.background = design.background,
            .logo = design.logo,
            .logoAt = logoAt(design.logoTop),
            .board = stacked::pelloryWait.board,
            .boardAt = {left - 38, top, whole + 76, 110},
            .text = {.at = {left, top + 14, whole, 40}, .size = {24}, .side = Side::Centre},
            .track = design.track,
            .fill = design.fill,
            .trackAt = {left, top + 58, width, 30},
            .fillAt = {left + 9, top + 67, width - 18, 12},
            .emptyWidth = 8,
            .percent = {.at = {left + width + 5, top + 53, design.percentInText ? 0. : 70, 40}, .size = {24}},
            .percentInText = design.percentInText,
            .logoAlways = true};
}

// Only the key changes. Everything else comes from Pellory's track, so the new picture must have
// the same shape.
constexpr Picture track(std::string_view key) { return copyWith(stacked::pelloryWait.track, [&](auto& p) { p.key = key; }); }
constexpr Picture fill(std::string_view key) { return copyWith(stacked::pelloryWait.fill, [&](auto& p) { p.key = key; }); }

// ---- pop-ups

// Places a close button on the upper right corner of a pop-up of that width.
constexpr TouchPictures atCorner(TouchPictures close, double width) {
    // A themed width, if there is one, counts before the picture's own. A quarter of the button
    // sticks out to the right and above: 54 wide on a pop-up of 510, it stands at 469.5, -13.5.
    const double side = close.themed.width > 0 ? close.themed.width : close.up.size.width;
    close.at = {width - side * .75, -side * .25};
    return close;
}

constexpr SettingsSkin settings(const TouchPictures& close) {
    return copyWith(stacked::sliderSettings, [&](auto& s) {
        s.sizeInLobby.height = 384;
        s.close = atCorner(close, s.sizeInLobby.width);
        s.changePassword = worded("resetpw", {36, 280, 260, 70});
        s.logOut = logOutButton({302, 280, 176, 70});
    });
}

constexpr ChooserSkin roomListWith(const TouchPictures& close) {
    constexpr Area frame{(960 - 713) / 2., 115, 713, 410};
    ChooserSkin list = stacked::pelloryRooms;
    list.frame = frame;
    list.list = {frame.x + 4, frame.y + 42, frame.width - 8, 333};
    // atCorner takes the pop-up's left edge as 0, so passing the frame's right edge, 836.5, gives
    // an x on the stage. Its y is still relative to the top, hence the addition of frame.y below.
    list.close = atCorner(close, frame.x + frame.width);
    list.close.at.y += frame.y;
    return list;
}

inline constexpr auto gameTitles = [] {
    std::array<GameTitleOption, 7> titles;
    // Takes the first seven titles. The changes below go by position, so they depend on the order
    // in stacked::gameTitles.
    std::ranges::copy_n(stacked::gameTitles, titles.size(), titles.begin());
    titles[3].blinkTitle = "min", titles[3].buyInTitle = "max";  // mahjong
    titles[6].onlineuserExpress = "onlineuser/7";                // domino
    return titles;
}();

inline constexpr TablePickerSkin tablePicker = copyWith(stacked::tablePicker, [](auto& s) {
    s.gameTitles = gameTitles;
    s.general.key = "p2pTable/generalSelect";
    s.privately.key = "p2pTable/privateSelect";
    s.top = 162;
    s.reconnect.key = "p2pTable/btnGreen";
    s.reconnectDown.key = "p2pTable/btnGreen_down";
    s.titleFolder = "p2pTable/p2p title/";
    s.headCell.key = "p2pTable/header";
    s.playersIcon.key = "p2pTable/p2pUserIcon";
    // The pack changes along with the key here, whereas the other pictures keep the pack of the
    // stacked skin.
    s.cell.key = "p2pTable/listingFrame", s.cell.pack = Lobby;
    s.chosen.key = "p2pTable/selectFrame";
});

// ---- in games

constexpr HeaderSkin header(Picture bar, std::span<const Placed> ornaments, std::string_view playersIcon) {
    return copyWith(stacked::pelloryHeader, [&](auto& s) {
        s.bar = bar;
        s.ornaments = ornaments;
        // The first ornament's picture also frames the player count and the notice. The span must
        // therefore have at least one element, and the frame must come first.
        s.playersFrame.picture = s.notice.frame = ornaments.front().picture;
        s.playersIcon.picture.key = playersIcon;
    });
}

// ---- lobby

constexpr Caption figures(Area at, int size, Side side, std::string_view font = "chineseFont") {
    return {.at = at, .size = {size}, .side = side, .font = font};
}

constexpr Caption version(Area at, Side side) {
    return {.key = "version", .at = at, .size = {13}, .side = side, .outlined = true};
}

constexpr NoticeBar notice(std::string_view frame, Area at) {
    constexpr double edge = 12;
    // The window is 12 narrower than the frame at each end. A frame of 504 gives a window of 480,
    // and the text starts and restarts at 480 as well.
    const double width = at.width - 2 * edge;
    return {.frame = {frame, Lobby, {at.width, at.height}}, .frameAt = at,
            .window = {at.x + edge, at.y, width, at.height}, .start = width, .restart = width};
}

// A list with whole columns around `middle`. Each page has half a gap at both ends.
constexpr PagedGrid grid(Spot middle, int columns, int rows, Extent tile, double columnGap, double rowGap,
                         const TouchPictures& previous, const TouchPictures& next, double arrowGap = 0) {
    // Half a gap at both ends makes the page step equal to the list's width, so the gap between
    // two pages is the same as between columns. Four tiles of 180 with gaps of 20 give 800: the
    // last tile ends at 790 and the next page's first begins at 810.
    const double width = columns * (tile.width + columnGap);
    // One row gets a fixed height of 400 and is centred in it, so a tile of 300 has 50 above and
    // below. Otherwise the height is that of two rows with 15 above and 17 below.
    const double height = rows == 1 ? 400 : 2 * tile.height + rowGap + 15 + 17;
    const double above = rows == 1 ? (height - tile.height) / 2 : 15, left = middle.x - width / 2;
    PagedGrid list{.at = {left, middle.y - height / 2, width, height},
                   .tile = tile,
                   .columnGap = columnGap,
                   .rowGap = rowGap,
                   .padding = {above, columnGap / 2, rows == 1 ? above : 17, columnGap / 2},
                   .page = width,
                   .previous = previous,
                   .next = next};
    // The size of `next` places both arrows, so the two pictures must be equally large. Places
    // that the caller set are overwritten.
    const auto [wide, high] = next.up.size;
    list.previous.at = {left - arrowGap - wide, middle.y - high / 2};
    list.next.at = {left + width + arrowGap, middle.y - high / 2};
    return list;
}

// Their places stay empty because grid() works them out from the list.
inline constexpr TouchPictures leftBtn = touch("btn/leftBtn", "btn/leftBtn_down", {36, 60}, {}),
                               rightBtn = touch("btn/rightBtn", "btn/rightBtn_down", {36, 60}, {});

// The icons of live platforms. Only some brands have the last one.
constexpr std::array<Picture, 8> platformIcons(Extent size) {
    return {{{"LiveGameIcon/playtech", Lobby, size}, {"LiveGameIcon/ag", Lobby, size},
             {"LiveGameIcon/gameart", Lobby, size}, {"LiveGameIcon/allbet", Lobby, size},
             {"LiveGameIcon/spadegaming", Lobby, size}, {"LiveGameIcon/beteast", Lobby, size},
             {"LiveGameIcon/ultraplay", Lobby, size}, {"LiveGameIcon/evolution", Lobby, size}}};
}

inline constexpr auto narrowPlatforms = platformIcons({180, 300});

constexpr PlatformsSkin platforms(const PagedGrid& list, std::span<const Picture> icons) {
    return {.list = list, .icons = icons, .folder = "LiveGameIcon/", .knownOnly = true};
}

constexpr GameItemSkin item(double side) {
    // Only the size follows `side`; the other measures are fixed. The jackpot's last digits begin
    // at 114, where the right-aligned larger ones end, and stand 5 lower. The overhang is written
    // 1. / 3 because 1 / 3 would be 0 in whole numbers.
    return {.size = {side, side},
            .unknown = {"casino_baccarat", Lobby, {180, 180}},
            .badges = {-14, -14},
            .isNew = {"icons/newGameLabel", Lobby, {72, 72}},
            .isHot = {"icons/hotGameLabel", Lobby, {72, 72}},
            .hotHidesNew = true,
            .jackpot = {"GameIconJPFrame", Lobby, {170, 42}},
            .overhang = 1. / 3,
            .digits = figures({0, 3, 114, 34}, 28, Side::Right),
            .lastDigits = figures({114, 8, 28, 28}, 20, Side::Right),
            .playerCount = figures({28, 0, 65, 27}, 22, Side::Left)};
}

inline constexpr LobbyRequests typedRequests{
    .action = "tlobby", .selector = "type", .firstList = "feature", .treasureBox = true, .needsFirstReply = false};

}  // namespace tabbed

// Two brands whose skins other brands copy and then change.
BrandSkins selkirtSkins();
BrandSkins mirraneSkins();
