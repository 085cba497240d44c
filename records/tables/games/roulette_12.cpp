// Roulette with the twelve hours of a clock.
#include "records/tables/usualRoulettes.h"

namespace tables::roulette_12 {

// Makes the record of a roulette with twelve numbers out of the usual roulette table. `spec()`
// takes that table whole and then replaces the cloth, the place of the chips and the wheel;
// whatever it doesn't set stays as `rouletteTable` gave it. `cloth()` supplies the areas with
// fixed positions, and its numbers have to match the pockets of the wheel, 0 to 12.
static std::vector<AreaRow> cloth() {
    using namespace bets;
    // Each row lists the areas, the box of the first, the distance to the next, the style, and the field on the cloth.
    return {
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
}

// `rouletteTable` has to come first, since it yields the whole record that the later lines change.
// In the new cloth the number fields are 177 wide from 137 on, so the four columns end at 845,
// where the fields of the column bets start. Whoever changes the width has to move those, too.
TableSpec spec() {
    TableSpec table = rouletteTable("roulette_12");
    table.versions = {"5001003"};
    table.areas = cloth();
    table.bar.chip = {390, 560};
    table.show = WheelSpec{.pockets = {0, 7, 2, 11, 8, 5, 12, 1, 6, 9, 4, 3, 10}, .halfBackOnZero = true};
    return table;
}

}  // namespace tables::roulette_12
