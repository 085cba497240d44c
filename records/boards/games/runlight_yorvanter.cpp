// The Ember Engine: thirty lamps around a furnace.
#include "records/boards/usualLights.h"

namespace boards::runlight_yorvanter {

// The lamps lie on the border of a grid, clockwise from the second place of the top row.
static std::vector<LampPlace> lamps() {
    std::vector<LampPlace> places;
    const auto add = [&](int column, int row) { places.push_back({{45. + 87 * column, 78. + 96 * row}}); };
    for (int column = 1; column <= 10; ++column) add(column, 0);
    for (int row = 1; row <= 5; ++row) add(10, row);
    for (int column = 9; column >= 0; --column) add(column, 5);
    for (int row = 4; row >= 0; --row) add(0, row);
    return places;
}

BoardSpec spec() {
    BoardSpec game = lightGame("runlight_yorvanter", {
        .colours = "RG",
        .odds = {{15, 12}, {9, 8}, {7, 5}, {5, 4}},
        .lamps = lamps(),
        // The special rounds. The number says how often a round is drawn in comparison with the others; without a
        // number it is 1.
        .specials = {{"multiplier", 3}, {"multiwin", 5}, {"all_red"}, {"all_green"}, {"all_light", .4}},
        .background = "yorvanter_bg",
        .meter = meterAt("b", {655, 145}),
        .scene = FurnaceSpec{}});
    game.barColour = 0x23262e;
    return game;
}

}  // namespace boards::runlight_yorvanter
