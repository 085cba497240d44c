// The look of the two screens of the 4D lottery. They have the same layout; `4d.cpp` and `tessory.cpp` contain the
// differences.
#pragma once

#include <span>
#include <vector>

#include "records/Assets.h"
#include "records/PackVersions.h"

namespace fourd {

inline constexpr std::string_view gameId = "number_4d";  // the id in lobbies and requests; the same for both screens
inline constexpr std::string_view font = "fourdfnt", words = "lang";

inline constexpr std::uint32_t unfilled = 0xff000000;

struct FourDSkin {
    std::string_view id;
    PackVersions     versions = {};
    double           headerLeft = 20;
    Spot             coinBar = {}, coinIcon = {};  // places in the profile's frame

    struct Ways {  // the table that opens from the picker of ways to enter numbers
        // For a colour, `unfilled` means that a picture is drawn instead.
        std::uint32_t back = unfilled, headBack = unfilled, cellBack = unfilled, chosenBack = unfilled;
        double        gap = 0, margin = 0, dimmed = 1;
    } ways = {};
};

extern const FourDSkin FourD_Screen, Tessory_Screen;
std::span<const FourDSkin* const> all();

constexpr Picture picture(std::string_view key, Extent size, Area slice = {}) { return {key, Media::FourD, size, slice}; }

inline constexpr Picture background = picture("background", {960, 640}), topBanner = picture("topBanner", {960, 76}),
                         host = picture("home/host", {460, 150}),
                         drum = picture("home/drum", {112, 76}),  // beside the picker of input ways
                         btmBar = picture("btmBar", {120, 88}, {20, 0, 80, 0}), board = picture("home/board", {860, 420}),
                         profile = picture("home/profile", {270, 60}), coinBar = picture("home/coinBar", {206, 38}),
                         coinIcon = picture("home/coinIcon", {48, 48}), packageBg = picture("packageBg", {140, 140}, {20, 20, 100, 100}),
                         slipBoard = picture("home/slip", {944, 472}), historyBoard = picture("home/history", {936, 616}),
                         questionBoard = picture("home/question", {616, 250}, {30, 30, 556, 190}),
                         scrollBar = picture("scrollBar", {8, 63}, {0, 10, 0, 43}), arrow = picture("arrow", {18, 14}),
                         arrowDown = picture("arrow2", {18, 14}), searchIcon = picture("searchIcon", {26, 26}),
                         searchIconDown = picture("searchIconDown", {26, 26}), tickBox = picture("btns/tickBox", {32, 32}),
                         tick = picture("btns/tick", {32, 32}), tickBoxX = picture("btns/tickBoxX", {32, 32});

// One line of a ticket, for one number. The player fills in a ticket to bet.
inline constexpr Extent  ticketSize{580, 56};
inline constexpr Picture blankTicket = picture("slip/blank", ticketSize), writtenTicket = picture("slip/written", ticketSize),
                         currentTicket = picture("slip/current", ticketSize);
// The widths of a line's parts.
inline constexpr double  numberWidth = 132, permuteWidth = 84, stakeWidth = 86, costWidth = 106;

// The lottery's providers that have an emblem. Its key is "brand/" and the provider's code.
inline constexpr std::string_view emblems[] = {"clover", "comet", "crown"};
inline constexpr Extent           emblemSize{128, 128};

// The look of a control. The lottery's screens don't use the application's theme.
struct Style {
    Picture          up = {};
    std::string_view down = {};  // the picture while the control is pressed, selected or focused
    int              size = 20;  // size of the text
    std::uint32_t    colour = 0xffffff;
    Margins          padding = {};
    Side             side = Side::Centre;
};

constexpr Margins sides(double margin) { return {0, margin, 0, margin}; }

namespace style {
inline constexpr std::uint32_t ink = 0x14204c, dateColour = 0xfff2a8;

// Each style: the picture at rest and when pressed, the text's size and colour, its padding and its side.
inline constexpr Style
    btn1{picture("btns/btn", {202, 58}, {30, 0, 142, 0}), "btns/btnDown", 30},
    redBtn{picture("btns/btnDown", btn1.up.size, btn1.up.slice), "btns/btn", 30},
    btn2{picture("btns/btn2", {108, 32}, {10, 0, 88, 0}), "btns/btn2Down", 24, 0xffffff, sides(4)},
    pickerBtn{btn2.up, btn2.down, 17, 0xffffff},
    pickerRow{btn2.up, btn2.down, 24, 0xffffff, sides(4)},
    mainType{picture("btns/main", {158, 52}), "btns/mainDown", 30},
    subBtn{picture("btns/subbtn", {178, 52}, {30, 0, 118, 0}), "btns/subbtnDown", 23, 0xffffff, sides(20)},
    match{picture("btns/btnp", {158, 40}), "btns/btnpDown", 26, 0xffffff, sides(5)},
    brandCheck{picture("btns/brand", {125, 52}, {30, 0, 35, 0}), "btns/brandDown", 30, 0xffffff, {0, 60, 8, 30}},
    betBtn{picture("btns/paid", {84, 58}, {10, 0, 64, 0}), "btns/paidDown", 24, 0xffffff, sides(10)},
    close{picture("btns/close", {56, 56}), "btns/closeDown"},
    setting{picture("btns/setting", {58, 58}), "btns/settingDown"},
    search{picture("searchBar", {240, 44}, {5, 0, 230, 0}), "searchBarDown", 24, 0x505050, sides(10), Side::Left},
    value{picture("contentBg", {35, 35}, {5, 5, 25, 25}), {}, 22, ink, {4, 0, 4, 0}},
    valueInput{value.up, "contentDown", 26, ink, {2, 0, 2, 0}},
    numberInput{value.up, "contentDown", 40, ink, {2, 0, 2, 0}},
    title{picture("contentTitleBg", {48, 48}, {5, 5, 38, 38})},
    box{picture("box", {30, 30}, {10, 10, 10, 10}), {}, 25, 0x5a1400, {4, 4, 4, 4}},
    blackTitle{picture("packageTitle", {30, 30}, {10, 10, 10, 10})},
    blackValue{picture("packageNum", {30, 30}, {10, 10, 10, 10}), {}, 23, 0xffe27a},
    blackTitle2{blackTitle.up, {}, 24},
    blackValue2{blackValue.up, {}, 24},
    total{picture("contentDown", value.up.size, value.up.slice), {}, 24, ink},
    prizeItem{picture("numberGridBgGrand", {38, 62}, {10, 0, 18, 0}), {}, 48, 0x2a1400},
    record{value.up, {}, 23, ink},
    wonRecord{prizeItem.up, {}, 23, 0x2a1400},
    wonSum{prizeItem.up, {}, 32, 0x8c1000};
}  // namespace style

std::vector<Asset> assetsOf(const FourDSkin&);

}  // namespace fourd
