// Gong ji bao: six squares for the faces. Bets on two faces lie where their squares meet, as if the board wrapped
// around.
#include "records/tables/usualDice.h"

namespace tables::casino_sicbo_gong_ji_bao {

namespace {

// An area whose chips have their middle at the point `chips`.
AreaRow centred(Name id, const Area& box, Spot chips, AreaStyle style = plainArea) {
    // An anchor is measured from the corner of the box, while `chips` is a point on the screen.
    // For "single_1", whose box starts at {359, 125}, the point {453, 220} gives 453 - 27 - 359 =
    // 67 and 220 - 27 - 125 = 68.
    return areaRow({std::string(id)}, {box.width, box.height}, {{box.x, box.y}},
                   Spot{chips.x - 27 - box.x, chips.y - 27 - box.y}, {}, {}, style);
}

AreaRow square(Name id, Spot corner, Spot chips) {
    AreaRow single = centred(id, {corner.x, corner.y, 189, 189}, chips);
    // The dark panel is smaller than the box and is set in from its corner, whereas the light has
    // the box's full size.
    single.dark = {{"single_dark", 181, 181}, {4, 5}};
    single.light = {{"#", 189, 189}, {0, 1}};
    return single;
}

// A bet on two faces, on the border of their squares. Its picture is a `label`, since the squares' dark and light
// panels would hide a `ground`.
AreaRow pair(Name id, const Area& box, Spot chips, AreaStyle style = plainArea) {
    constexpr int beyond = 5;
    AreaRow both = centred(id, box, chips, style);
    // The picture reaches 5 units past the box on each side, so a box of 44 by 145 gets one of 54
    // by 155 that starts at {-5, -5}.
    both.label = {{"pair_#", int(box.width) + 2 * beyond, int(box.height) + 2 * beyond}, {-beyond, -beyond}};
    return both;
}

// The boxes of pairs overlap the squares they join: "two_dice_12" runs from 526 to 574, across the
// gap between 548 and 552. Pairs that meet only by wrapping around, such as "two_dice_13", lie on
// the left edge or in its corners. "two_dice_15" and "two_dice_24" share one box and one place for
// chips, as do "two_dice_26" and "two_dice_35".
const std::vector<AreaRow> tigerprawncrab_Table{
    square("single_1", {359, 125}, {453, 220}), square("single_2", {552, 125}, {647, 220}),
    square("single_3", {745, 125}, {840, 220}), square("single_4", {359, 317}, {453, 412}),
    square("single_5", {552, 317}, {647, 412}), square("single_6", {745, 317}, {840, 412}),
    pair("two_dice_13", {337, 147, 44, 145}, {359, 220}), pair("two_dice_12", {526, 147, 48, 145}, {548, 220}),
    pair("two_dice_23", {719, 147, 48, 145}, {741, 220}), pair("two_dice_46", {337, 340, 44, 145}, {359, 413}),
    pair("two_dice_45", {526, 340, 48, 145}, {548, 413}), pair("two_dice_56", {719, 340, 48, 145}, {741, 413}),
    pair("two_dice_14", {381, 291, 145, 48}, {453, 315}), pair("two_dice_25", {574, 291, 145, 48}, {646, 315}),
    pair("two_dice_36", {767, 291, 145, 48}, {839, 315}),
    pair("two_dice_16", {337, 104, 44, 44}, {359, 126}),
    pair("two_dice_34", {337, 484, 44, 44}, {359, 506}, lowestArea),
    pair("two_dice_15", {526, 292, 48, 48}, {550, 316}), pair("two_dice_24", {526, 292, 48, 48}, {550, 316}),
    pair("two_dice_26", {719, 292, 48, 48}, {743, 316}), pair("two_dice_35", {719, 292, 48, 48}, {743, 316}),
    centred("double_1", {359, 92, 189, 26}, {454, 105}), centred("double_2", {552, 92, 189, 26}, {647, 105}),
    centred("double_3", {745, 92, 189, 26}, {840, 105}),
    centred("double_4", {359, 512, 189, 26}, {454, 525}, lowestArea),
    centred("double_5", {552, 512, 189, 26}, {647, 525}, lowestArea),
    centred("double_6", {745, 512, 189, 26}, {840, 525}, lowestArea),
};

// The plate rests at the left, beside the squares, and moves to the middle of the table at one and
// a half times its size when in use.
const ShakerSpec tigerprawncrab_dice{
    .plate = {"plate", 290, 270}, .cover = {"bowl", 250, 280}, .piece = {"dice#_", 108, 108},
    .rest = {.plate = {152, 280}, .cover = 260}, .inUse = {.plate = {480, 320}, .cover = 280, .scale = 1.5},
    .coverAtFirst = {152, -400}, .firstFace = "3", .alikeAtFirst = true};

}  // namespace

TableSpec spec() {
    using enum Layer;
    TableSpec table = sicBoTable("casino_sicbo_gong_ji_bao");
    table.init = "initsicbogjb", table.draw = "drawsicbogjb";
    table.background.key = "tpc_bg";
    table.areas = tigerprawncrab_Table;
    table.bar.chip.y = 590 - 35, table.bar.chipSunk = 0;  // the chip's middle lies at 590
    // The crossings name the bets that share a box, so these ids must match those in
    // `tigerprawncrab_Table`. This is a new `DiceSpec`, and fields not named here take the
    // defaults of the type, not the sic bo values.
    table.show = DiceSpec{.resultKey = "winsicbo", .view = tigerprawncrab_dice,
                          .crossings = CrossingSpec{{{"two_dice_15", "two_dice_24"}, {"two_dice_26", "two_dice_35"}},
                                                    {{"left_2", Media::Game, {84, 66}}, "left_3", {60, 480}},
                                                    {{"right_2", Media::Game, {84, 66}}, "right_3", {170, 480}}}};
    // This tray opens downwards: throws follow each other 53 units apart down the tray, and the
    // faces of one throw lie 64 apart across it. Closed at -274 with a height of 378, it still
    // reaches down to 104.
    table.history = HistoryTraySpec{.background = {"history", 304, 378}, .closed = {0, -274}, .open = {0, 70},
                                    .entry = {"history_", 50, 50}, .most = 6, .first = {63, 12}, .second = {63, 76},
                                    .nextThrow = {0, 53}, .nextFace = {64, 0}};
    table.chipStyle.stake = {0, 35}, table.chipStyle.stakeAbove = 27.5;
    table.winMark = {.dim = 0.7, .light = WinMark::steady};
    table.layers.atRest = {areas, stake, extraButtons, tray, bar, show, history, header};
    // Differs from the order at rest in that `veil` is added and `show` comes after both it and
    // `history`.
    table.layers.showing = {areas, stake, extraButtons, tray, bar, history, veil, show, header};
    return table;
}

}  // namespace tables::casino_sicbo_gong_ji_bao
