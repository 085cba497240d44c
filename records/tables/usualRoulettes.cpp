/*
 * Builds the record of a roulette table, with the cloth's geometry worked out from the number of
 * columns, the pitch between them and the zero's box. rouletteTable combines that cloth with the
 * wheel, the settlement steps and the screen layout. raisedRouletteTable takes the finished
 * record, replaces the cloth with one that has a narrower zero, and then shifts it.
 */
#include "records/tables/usualRoulettes.h"

#include "records/skins/styles.h"

namespace tables {

// The numbers begin at x 100 and the column bets at 880, and the dozens (3 * 260) and the even
// chances (6 * 130) also fill 780 units. These are fixed, so columns * pitch must stay 780, as in
// 12 * 65.
std::vector<AreaRow> rouletteCloth(int columns, double pitch, const Area& zero) {
    using namespace bets;
    // The highest number. A border or corner bet between two columns is named after its lowest
    // number and has no place after the last column: with 36, "split_h_" in the top row runs from
    // 3 to 33, 11 bets.
    const int    most = 3 * columns;
    // With a pitch of 65 a number's box is 36 wide, from 115 to 151. There the box of the next
    // split begins, 30 wide, over the border at 165.
    const double width = pitch - 29;  // the width of a number without its borders
    // Row 0 is the top row. The three rows begin at 146, 243 and 340 and end at 437, where the
    // dozens' field begins.
    const auto   field = [pitch](int row) { return Area{100, 146. + 97 * row, pitch, 97}; };
    // Moves a copy one column to the right, since the first column has a row of its own with
    // another style.
    const auto   next = [pitch](Area first) { return first.x += pitch, first; };
    // Each row lists the areas, the box of the first, the distance to the next, the style, and the field on the cloth.
    return {
        {ids("split_h_", 3, most - 3, 3), {86 + pitch, 146, 30, 94}, pitch, inside},
        {{"split_h_03"}, {86, 146, 30, 94}, 0, inside},
        {{"single_3"}, {115, 162, width, 68}, 0, edge, field(0)},
        {ids("single_", 6, most, 3), {115 + pitch, 162, width, 68}, pitch, number, next(field(0))},
        {{"column_3"}, {880, 146, 62, 94}, 0, side, {880, 146, 62, 97}},

        {ids("corner_", 2, most - 4, 3), {86 + pitch, 229, 30, 30}, pitch, inside},
        {{"basket_2"}, {86, 229, 30, 30}, 0, inside},
        {ids("split_v_", 2, most - 1, 3), {115, 229, width, 30}, pitch, inside},

        {ids("split_h_", 2, most - 4, 3), {86 + pitch, 259, 30, 68}, pitch, inside},
        {{"split_h_02"}, {86, 259, 30, 68}, 0, inside},
        {{"single_2"}, {115, 259, width, 68}, 0, edge, field(1)},
        {ids("single_", 5, most - 1, 3), {115 + pitch, 259, width, 68}, pitch, number, next(field(1))},
        {{"column_2"}, {880, 243, 62, 94}, 0, side, {880, 243, 62, 97}},

        {ids("corner_", 1, most - 5, 3), {86 + pitch, 326, 30, 30}, pitch, inside},
        {{"basket_1"}, {86, 326, 30, 30}, 0, inside},
        {ids("split_v_", 1, most - 2, 3), {115, 326, width, 30}, pitch, inside},

        {ids("split_h_", 1, most - 5, 3), {86 + pitch, 356, 30, 68}, pitch, inside},
        {{"split_h_01"}, {86, 356, 30, 68}, 0, inside},
        {{"single_1"}, {115, 356, width, 68}, 0, edge, field(2)},
        {ids("single_", 4, most - 2, 3), {115 + pitch, 356, width, 68}, pitch, number, next(field(2))},
        {{"column_1"}, {880, 340, 62, 94}, 0, side, {880, 340, 62, 97}},

        {ids("line_", 0, columns - 1), {86, 424, 30, 30}, pitch, inside},
        {ids("street_", 1, columns), {115, 424, width, 30}, pitch, inside},
        {{"single_0"}, zero, 0, side, {zero.x, zero.y, 100 - zero.x, 291}},
        {ids("dozen_", 1, 3), {100, 438, 257, 45}, 260, number, {100, 437, 260, 47}},
        {{"low"}, {100, 485, 127, 45}, 0, low, {100, 484, 130, 47}},
        {{"even", "red", "black", "odd", "high"}, {230, 485, 127, 45}, 130, even, {230, 484, 130, 47}},
    };
}

// Rounds of the kind `both` share the time that `win` has for its chips: 1.2 seconds for the win
// and 3.7 for the refund make 4.9. Change these numbers together.
TableSpec rouletteTable(Name id) {
    // The wheel doesn't choose the winning pocket; the server does.
    static const WheelSpec wheel{
        .pockets = {0, 32, 15, 19, 4, 21, 2, 25, 17, 34, 6, 27, 13, 36, 11, 30, 8, 23, 10,
                    5, 24, 16, 33, 1, 20, 14, 31, 9, 22, 18, 29, 7, 28, 12, 35, 3, 26}};

    // Each step: its act, the seconds to wait after it, the kinds of rounds that have the step, and a sound.
    static const std::vector<Step> settlement{
        {StepAct::showWinners, 1.2},
        {StepAct::updateHistory, 0.2},
        {StepAct::sound, 0, won, "roulette_win"},
        {StepAct::sound, 0.3, won, "player_wins"},
        {StepAct::pause, 0.6, playerUnpaid | refund},
        {StepAct::stopBlink},
        {StepAct::removeLostChips, 1.2},
        {StepAct::pause, 0.5, playerUnpaid},
        {StepAct::addWinChips, 4.9, win},
        {StepAct::addWinChips, 1.2, both},
        {StepAct::pause, 1.2, refund},
        {StepAct::addRefundChips, 4.9, refund},
        {StepAct::addRefundChips, 3.7, both},
        {StepAct::collectChips, 1.2},
        {StepAct::showWin},
        {StepAct::pause, 1.0, paid},
        {StepAct::countWin, 0.2, paid},
    };
    return {
        .id = id, .module = "roulette", .init = "initroulette", .draw = "drawroulette",
        .background = {"roulette_bg", 960, 570},
        .areas = rouletteCloth(12, 65, {19, 146, 78, 288}),
        .bar = {.buttons = {{ButtonAct::clear, "clear", styles::RED_BUTTON}, {ButtonAct::rebet, "rebet", styles::BLUE_BUTTON},
                            {ButtonAct::commit, "spin", styles::DEAL_BUTTON}},
                .chip = {400, 560}, .largeLabels = true},
        .chipSounds = {"chip_place1", "chip_place2", "chip_place3"},
        .guide = {.pages = 6},
        .show = wheel,
        .history = StripSpec{.slots = 11},
        .settlement = settlement,
        .count = {.percent = 5, .least = 0, .rounding = CountRule::roundsUp},
    };
}

TableSpec raisedRouletteTable(Name id) {
    TableSpec table = rouletteTable(id);
    table.areas = rouletteCloth(12, 65, {35, 146, 61, 288});
    // This must follow the new cloth, which would otherwise undo the shift. Box and field move
    // together so that touches still match the printed cloth.
    for (AreaRow& row : table.areas) row.box.y -= 1, row.field.y -= 1;
    table.chipSounds = {"chip_place"};
    return table;
}

}  // namespace tables
