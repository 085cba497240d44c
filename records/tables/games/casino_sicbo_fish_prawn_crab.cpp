// Fish prawn crab: sic bo with pictures.
#include "records/tables/usualDice.h"

namespace tables::casino_sicbo_fish_prawn_crab {

namespace {

// A bet on a single face, whose field is round. The light reaches far beyond the field.
AreaRow roundSingle(int face, double darkX, Spot light) {
    AreaRow single = areaRow(ids("single_", face, face), {84, 86}, {{darkX - 1, 449}}, Spot{15, 16});
    single.dark = {{"single_dark", 84, 84}, {1, 1}};
    single.light = {{"#", 130, 130}, {light.x - single.box.x, light.y - single.box.y}};
    return single;
}

const std::vector<AreaRow> fishprawncrab_Table{
    // Each row lists the areas, their size, the corners of their boxes, the chips' place in a box, and the panels that
    // show a result.
    copyWith(areaRow({"any_triple"}, {156, 228}, {{402, 74}}, Spot{51, 95}, {}, "#"),
             [](AreaRow& any) { any.dark = {{"any_triple_dark", 152, 129}, {2, 97}}; }),
    areaRow(ids("triple_", 1, 6), {140, 61}, {{248, 105}, {248, 169}, {248, 233}, {571, 105}, {571, 169}, {571, 233}},
            Spot{42, 0}, "triple_dark", "#"),
    areaRow(ids("double_", 1, 6), {73, 177}, inLine({10, 84, 158, 728, 802, 876}, 114), Spot{10, 56}, "double_same_dark", "#"),
    areaRow(pairs("two_dice_", 6), {60, 114},
            inLine({5, 69, 132, 196, 260, 324, 387, 451, 515, 578, 642, 706, 770, 833, 897}, 332), Spot{3, 30},
            "double_diff_dark", "#"),
    roundSingle(1, 90, {67, 427}),   roundSingle(2, 222, {199, 427}), roundSingle(3, 377, {355, 428}),
    roundSingle(4, 509, {486, 427}), roundSingle(5, 653, {630, 427}), roundSingle(6, 785, {763, 427}),
};

}  // namespace

TableSpec spec() {
    using enum Layer;
    TableSpec table = sicBoTable("casino_sicbo_fish_prawn_crab");
    table.versions = {"5001002"};
    table.init = "initsicbofpc", table.draw = "drawsicbofpc";
    table.background.key = "fpc_bg";
    table.areas = fishprawncrab_Table;
    table.guide.pages = 2;
    auto& dice = std::get<DiceSpec>(table.show);
    dice.sorted = false;
    auto& shaker = std::get<ShakerSpec>(dice.view);
    shaker.piece = {"dice#_", 132, 132};  // the dice show pictures, which need more room than pips
    shaker.radius = 68;
    shaker.calls = ShakerSpec::faces;
    table.history = HistoryTraySpec{.background = {"history", 908, 214}, .closed = {1000, 110}, .open = {26, 110},
                                    .opening = 2, .closing = 1.5, .entry = {"history_", 60, 60}, .most = 11,
                                    .first = {32, 13}, .second = {136, 13}, .nextThrow = {76, 0}, .nextFace = {0, 64},
                                    .button = {{"history_btn", Media::Game, {30, 96}}, {}, {930, 448}}};
    table.winMark = {.light = WinMark::steady};
    table.layers.atRest = {areas, history, stake, header, tray, bar, extraButtons, veil, show};
    return table;
}

}  // namespace tables::casino_sicbo_fish_prawn_crab
