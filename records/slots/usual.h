// Parts that the records of many slots share, such as bars, meters and sets of lines.
#pragma once

#include "records/slots/SlotSpec.h"

namespace slots {

// The names of the bar's pictures.
struct BarKeys {
    Name minus, plus, lines, bet, win, automatic, spin;
    bool fixedLines = false;
};

// Adds the usual bar to a scene. The bar is 76 high. If the reels end below 560, use `lowBar` and a height of 64.
std::vector<Element> withBar(std::vector<Element> scene, const BarKeys&, int height = 76);

// Digits in the font of most bars.
constexpr Caption barDigits(Area at, int size, Side side = Side::Centre, std::uint32_t colour = 0xebebeb) {
    return {.at = at, .size = {size}, .colour = colour, .side = side, .font = "chineseFont"};
}

inline constexpr BarSpec usualBar{.at = {18, 560}};
inline constexpr BarSpec lowBar{
    .at = {18, 576},
    .lines = barDigits({13, 17, 77, 40}, 32),
    .bet = barDigits({9, 17, 85, 40}, 27),
    .total = barDigits({60, 4, 120, 24}, 21, Side::Right),
    .win = barDigits({60, 24, 120, 34}, 27, Side::Right, 0xffea00)};

// For texts on pictures of about 90 x 64.
inline constexpr BarSpec narrowBar = copyWith(lowBar, [](BarSpec& bar) {
    bar.lines.at = bar.bet.at = {5, 17, 78, 40};
    bar.total.at.x = bar.win.at.x = 54;
});

// The usual bar with digits in other sizes.
constexpr BarSpec barWithDigits(Spot at, int selected, int total, int win) {
    BarSpec bar{.at = at};
    bar.lines.size = bar.bet.size = {selected};
    bar.total.size = {total};
    bar.win.size = {win};
    return bar;
}

// The grand meter stands in the middle, above the logo.
inline const std::vector<Meter> threeMeters = {{Role::grand, {330, 70, 300, 50}},
                                               {Role::major, {116, 74, 170, 45}},
                                               {Role::minor, {674, 74, 170, 45}}};

// The shapes of nine fixed lines.
inline const std::vector<std::vector<int>> nineShapes = {
    {2, 2, 2, 2, 2}, {1, 1, 1, 1, 1}, {3, 3, 3, 3, 3}, {1, 2, 3, 2, 1}, {3, 2, 1, 2, 3},
    {1, 1, 2, 1, 1}, {3, 3, 2, 3, 3}, {2, 1, 1, 1, 2}, {2, 3, 3, 3, 2}};

// The numbers in the left and right boxes, for the first twenty of the usual lines.
inline const std::vector<std::vector<int>> boxesOf20 = {{4, 2, 20, 16, 10, 1, 11, 17, 3, 5}, {14, 12, 9, 18, 6, 7, 19, 8, 13, 15}};

// The numbers in the left and right boxes, for the first 25 of the usual lines.
inline const std::vector<std::vector<int>> boxesOf25 = {{4, 2, 24, 20, 16, 10, 1, 11, 17, 13, 21, 3, 5},
                                                        {14, 18, 12, 9, 22, 6, 7, 23, 8, 19, 25, 15}};

// The boxes for 25 lines with other shapes. Thirteen lines start at the left boxes, the others end at the right ones.
// Line 1 has a box at each side.
inline const std::vector<std::vector<int>> halvedBoxes = {{4, 8, 2, 13, 11, 6, 1, 7, 10, 12, 3, 9, 5},
                                                          {15, 16, 21, 23, 18, 24, 1, 25, 19, 22, 20, 17, 14}};
inline const std::vector<std::vector<int>> halvedShapes = {
    {2, 2, 2, 2, 2}, {1, 1, 1, 1, 1}, {3, 3, 3, 3, 3}, {1, 2, 3, 2, 1}, {3, 2, 1, 2, 3},
    {2, 1, 1, 1, 2}, {2, 3, 3, 3, 2}, {1, 1, 2, 3, 3}, {3, 3, 2, 1, 1}, {2, 3, 2, 1, 2},
    {2, 1, 2, 3, 2}, {3, 2, 2, 2, 3}, {1, 2, 2, 2, 1}, {3, 2, 3, 2, 3}, {1, 2, 1, 2, 1},
    {1, 1, 3, 1, 1}, {3, 3, 1, 3, 3}, {2, 2, 1, 2, 2}, {2, 2, 3, 2, 2}, {3, 1, 1, 1, 3},
    {1, 3, 3, 3, 1}, {3, 1, 3, 1, 3}, {1, 3, 1, 3, 1}, {2, 1, 3, 1, 2}, {2, 3, 1, 3, 2}};

// The boxes for twenty lines with other shapes. Lines 1 to 10 start at the left boxes, the others end at the right
// ones.
inline const std::vector<std::vector<int>> sidedBoxes = {{4, 2, 8, 10, 6, 1, 7, 9, 3, 5}, {16, 15, 13, 11, 19, 18, 14, 12, 20, 17}};
inline const std::vector<std::vector<int>> sidedShapes = {
    {2, 2, 2, 2, 2}, {1, 1, 1, 1, 1}, {3, 3, 3, 3, 3}, {1, 2, 3, 2, 1}, {3, 2, 1, 2, 3},
    {2, 1, 1, 1, 2}, {2, 3, 3, 3, 2}, {1, 1, 2, 3, 3}, {3, 3, 2, 3, 3}, {1, 1, 2, 1, 1},
    {2, 2, 3, 2, 2}, {2, 2, 3, 3, 3}, {3, 3, 2, 1, 1}, {3, 3, 2, 2, 2}, {1, 2, 2, 2, 1},
    {1, 2, 1, 2, 1}, {3, 2, 3, 2, 3}, {2, 1, 2, 1, 2}, {2, 3, 2, 3, 2}, {3, 2, 2, 2, 3}};

constexpr Symbol flashing(Name code, Name picture, Name clip) { return {code, picture, clip, 12_fps, flashes}; }
// Thirteen symbols, whose pictures are named by their codes.
inline const std::vector<Symbol> flashingSymbols = {
    flashing("S1", "S1", "S1_"), flashing("W1", "W1", "W1_"), flashing("A", "A", "A_"), flashing("B", "B", "B_"),
    flashing("C", "C", "C_"), flashing("D", "D", "D_"), flashing("E", "E", "E_"), flashing("F", "F", "F_"),
    flashing("G", "G", "G_"), flashing("H", "H", "H_"), flashing("I", "I", "I_"), flashing("J", "J", "J_"),
    flashing("K", "K", "K_")};

constexpr Symbol blinking(Name code, Name picture) { return {.code = code, .picture = picture, .showing = blinks}; }

// A sign for the free games that replaces the logo, with its number at the right.
FreeCounterSpec::Sign counterSign(Name caption, Name font);

inline constexpr Cue jackpotFanfare{.event = Event::cashJackpot, .sound = "jackpotSfx", .times = forever, .from = Media::Default};

constexpr Cue commonClick(Event event) { return {.event = event, .sound = "btn_click", .from = Media::Default}; }

constexpr Cue commonCount(Stop before) {
    return {.event = Event::count, .sound = "moneyLoop", .stop = before, .times = forever, .from = Media::Default};
}

inline constexpr Cue countEnds{.event = Event::counted, .sound = "moneyLoop", .stop = Stop::itself, .from = Media::Default};

// Plays the sound of starting reels, followed by a loop.
constexpr Cue spinOf(Event event, Name start, Name loop, Stop before = Stop::effects) {
    return {.event = event, .sound = start, .stop = before, .then = loop};
}

constexpr Cue musicOf(Event event, Name name, Stop before = Stop::nothing) {
    return {.event = event, .sound = name, .stop = before, .times = forever, .music = true};
}

}  // namespace slots
