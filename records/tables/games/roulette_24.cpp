// Day and night: roulette with 24 numbers.
#include "records/tables/usualRoulettes.h"

namespace tables::roulette_24 {

// Turns the usual roulette table into one with 24 numbers: a cloth of 8 columns, 97 apart, and a
// wheel of 25 pockets, with the zero among them.
TableSpec spec() {
    TableSpec table = rouletteTable("roulette_24");
    table.versions = {"5001003"};
    table.areas = rouletteCloth(8, 97, {19, 146, 78, 288});
    table.bar.chip = {390, 560};
    table.show = WheelSpec{
        .pockets = {0, 15, 19, 4, 21, 2, 9, 22, 16, 11, 3, 6, 1, 8, 23, 10, 5, 24, 7, 20, 18, 13, 14, 17, 12},
        .ballScale = 0.5, .rest = 145, .farShare = 0.52, .ball = {"ball2", 42, 42}};
    return table;
}

}  // namespace tables::roulette_24
