// The single-player roulettes. Skins copy `roulette_36Screen`, so they stand in this file, too.
#include "records/skins/styles.h"
#include "records/tables/TableSpec.h"

namespace tables::roulette {

// ---- Wheels. Only these hold a ball; the server picks the pocket.

const WheelSpec roulette36spin{
    .pockets = {0, 32, 15, 19, 4, 21, 2, 25, 17, 34, 6, 27, 13, 36, 11, 30, 8, 23, 10,
                5, 24, 16, 33, 1, 20, 14, 31, 9, 22, 18, 29, 7, 28, 12, 35, 3, 26}};

// The list runs round the wheel, so a number's index is its pocket. Each number from 0 to 24 has
// to stand in it exactly once, or a result that the server sends would have no place or two.
const WheelSpec roulette24spin{
    .pockets = {0, 15, 19, 4, 21, 2, 9, 22, 16, 11, 3, 6, 1, 8, 23, 10, 5, 24, 7, 20, 18, 13, 14, 17, 12},
    .ballScale = 0.5, .rest = 145, .farShare = 0.52, .ball = {"ball2", 42, 42}};

// Thirteen pockets, the numbers 0 to 12 once each. Of the wheels here only this one sets
// `halfBackOnZero`; the others keep the default.
const WheelSpec roulette12spin{.pockets = {0, 7, 2, 11, 8, 5, 12, 1, 6, 9, 4, 3, 10}, .halfBackOnZero = true};

// ---- Cloths

// Bets on borders and corners don't light up, and those at the left have no room for win chips beside them.
const AreaStyle inside{}, number{.lights = true}, edge{.lights = true, .winX = 22},
    side{.lights = true, .win = {0, 60}}, even{.lights = true, .stakeAbove = true},
    low{.lights = true, .stakeAbove = true, .winX = 22};

// Three rows of numbers, from the top row down; between them what lies on their borders. The zero lies at the left, the
// column bets at the right.
std::vector<AreaRow> roulette_Table(int columns, double pitch, const Area& zero) {
    // The highest number on the cloth: 12 columns give 36, 8 give 24. The ranges of ids below are
    // counted back from it, so one formula serves both sizes.
    const int    most = 3 * columns;
    // With a pitch of 65 a number is 36 wide. The second one then runs from 180 to 216, just where
    // the next border strip starts (86 + 2 * 65).
    const double width = pitch - 29;  // of a number, without its borders
    const auto   field = [pitch](int row) { return Area{100, 146. + 97 * row, pitch, 97}; };
    // Takes the area by value and so moves a copy. The first number of each row has a row of its
    // own because its style differs; the others start one pitch further right, for example at 165
    // instead of 100.
    const auto   next = [pitch](Area first) { return first.x += pitch, first; };
    // A border area bears the lowest of the numbers that it touches: `corner_2` lies between 2, 3,
    // 5 and 6. The last column has no neighbour on its right, so for 36 numbers the upper corners
    // stop at 32 and the upper splits at 33.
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

// Box and printed field move up together, so their distance stays the same. The rows come by
// value; the caller's list is not changed.
std::vector<AreaRow> raised(std::vector<AreaRow> rows) {
    for (AreaRow& row : rows) row.box.y -= 1, row.field.y -= 1;
    return rows;
}

// Written out because the rows differ in height (76, 79, 79), which `roulette_Table` can't
// express. The widths still have to agree: four numbers of 177, three lines of 236 and four even
// chances of 177 each fill 708, from 137 to 845, where the column bets begin.
const std::vector<AreaRow> roulette12_Table{
    {{"single_3"}, {151, 169, 147, 59}, 0, edge, {137, 158, 177, 76}},
    {ids("single_", 6, 12, 3), {328, 169, 147, 59}, 177, number, {314, 158, 177, 76}},
    {{"column_3"}, {848, 158, 80, 73}, 0, side, {845, 158, 83, 76}},
    {ids("split_h_", 3, 9, 3), {299, 158, 29, 73}, 177, inside},
    {{"split_h_03"}, {122, 158, 29, 73}, 0, inside},

    {ids("split_v_", 2, 11, 3), {140, 219, 171, 29}, 177, inside},
    {ids("corner_", 2, 8, 3), {299, 219, 29, 29}, 177, inside},
    {{"basket_2"}, {122, 219, 30, 30}, 0, inside},

    {{"single_2"}, {152, 248, 147, 49}, 0, edge, {137, 234, 177, 79}},
    {ids("single_", 5, 11, 3), {329, 248, 147, 49}, 177, number, {314, 234, 177, 79}},
    {{"column_2"}, {848, 237, 80, 73}, 0, side, {845, 234, 83, 79}},
    {ids("split_h_", 2, 8, 3), {299, 237, 29, 73}, 177, inside},
    {{"split_h_02"}, {122, 237, 29, 73}, 0, inside},

    {ids("split_v_", 1, 10, 3), {140, 298, 171, 29}, 177, inside},
    {ids("corner_", 1, 7, 3), {299, 298, 29, 29}, 177, inside},
    {{"basket_1"}, {122, 298, 29, 29}, 0, inside},

    {{"single_1"}, {152, 327, 149, 49}, 0, edge, {137, 313, 177, 79}},
    {ids("single_", 4, 10, 3), {329, 327, 149, 49}, 177, number, {314, 313, 177, 79}},
    {{"column_1"}, {848, 315, 80, 73}, 0, side, {845, 313, 83, 79}},
    {ids("split_h_", 1, 7, 3), {299, 315, 29, 73}, 177, inside},
    {{"split_h_01"}, {122, 315, 29, 73}, 0, inside},

    {ids("street_", 1, 4), {140, 377, 171, 29}, 177, inside},
    {{"line_0"}, {122, 377, 29, 29}, 0, inside},
    {{"single_0"}, {32, 157, 100, 230}, 0, side, {32, 158, 105, 234}},
    {ids("line_", 1, 3), {140, 395, 229, 60}, 236, number, {137, 392, 236, 67}},
    {{"even", "black", "red", "odd"}, {140, 462, 171, 60}, 177, even, {137, 459, 177, 67}},
};

// ---- From the result to the next bets

const std::vector<Step> rouletteSettlement{
    {Act::winPhase, 1.2},
    {Act::updateHistory, 0.2},
    {Act::sound, 0, won, "roulette_win"},
    {Act::sound, 0.3, won, "player_wins"},
    {Act::pause, 0.6, nothing | refund},
    {Act::stopBlink},
    {Act::removeLoseChips, 1.2},
    {Act::pause, 0.5, nothing},
    {Act::addWinChips, 4.9, win},
    {Act::addWinChips, 1.2, both},
    {Act::pause, 1.2, refund},
    {Act::addRefundChips, 4.9, refund},
    {Act::addRefundChips, 3.7, both},
    {Act::getWinChips, 1.2},
    {Act::updateWinBox},
    {Act::pause, 1.0, paid},
    {Act::winMoneyLoop, 0.2, paid},
};

// Works on a copy, so the shared settlement keeps its sound. A step goes together with its wait;
// for "roulette_win" that is 0, and the later steps keep their time.
std::vector<Step> without(Text sound, std::vector<Step> steps) {
    std::erase_if(steps, [sound](const Step& step) { return step.sound == sound; });
    return steps;
}

// ---- Tables

const TableSpec roulette_36Screen{
    .id = "roulette_36", .module = "roulette", .init = "initroulette", .draw = "drawroulette",
    .background = {"roulette_bg", 960, 570},
    .areas = roulette_Table(12, 65, {19, 146, 78, 288}),
    .bar = {.buttons = {{Do::clear, "clear", styles::RED_BUTTON}, {Do::rebet, "rebet", styles::BLUE_BUTTON},
                        {Do::commit, "spin", styles::DEAL_BUTTON}},
            .chip = {400, 560}, .largeLabels = true},
    .chipSounds = {"chip_place1", "chip_place2", "chip_place3"},
    .guide = {.pages = 6},
    .stage = roulette36spin,
    .history = StripSpec{.slots = 11},
    .settlement = rouletteSettlement,
    .count = {.percent = 5, .least = 0, .rounding = CountRule::restCut},
};

// Each table here is a changed copy of an earlier one. Constants in a file are built from top to
// bottom, so a table has to stand below the one it copies and below the wheels, cloths and steps
// it uses. A narrower zero, starting at 35, also gets a narrower printed field: 100 - 35 = 65.
const TableSpec roulette_36aScreen = like(roulette_36Screen, [](TableSpec& table) {
    table.id = "roulette_36a";
    table.areas = raised(roulette_Table(12, 65, {35, 146, 61, 288}));
    table.chipSounds = {"chip_place"};
});

// Starts from 36a and so inherits the raised cloth and the single chip sound.
const TableSpec roulette_36bScreen = like(roulette_36aScreen, [](TableSpec& table) {
    table.id = "roulette_36b";
    table.settlement = without("roulette_win", rouletteSettlement);
});

// Eight columns of 97 take 776, nearly the 780 of twelve columns of 65. That is why the column
// bets at 880 and the bets below the numbers can stay where they are.
const TableSpec roulette_24Screen = like(roulette_36Screen, [](TableSpec& table) {
    table.id = "roulette_24";
    table.areas = roulette_Table(8, 97, {19, 146, 78, 288});
    table.bar.chip = {390, 560};
    table.stage = roulette24spin;
});

const TableSpec roulette_12Screen = like(roulette_36Screen, [](TableSpec& table) {
    table.id = "roulette_12";
    table.areas = roulette12_Table;
    table.bar.chip = {390, 560};
    table.stage = roulette12spin;
});

}  // namespace tables::roulette

namespace tables {

// The pointers lead to constants that last as long as the program. Call this only once those are
// built, not while the constants of another file are still being made.
Family rouletteTables() {
    using namespace roulette;
    return {&roulette_36Screen, &roulette_36aScreen, &roulette_36bScreen, &roulette_24Screen, &roulette_12Screen};
}

}  // namespace tables
