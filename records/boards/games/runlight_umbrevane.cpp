// Storm over Umbrevane: a weathercock turns towards the light. The reply to `init` contains the last round.
#include "records/boards/usualLights.h"

namespace boards::runlight_umbrevane {

BoardSpec spec() {
    BoardSpec game = lightGame("runlight_umbrevane", {
        .colours = "RY",
        .odds = {{16, 11}, {10, 8}, {6, 5}, {5, 4}},
        .lamps = ovalOf(24, {480, 320}, {420, 266}),
        .lampSize = 88,
        // The special rounds. The number says how often a round is drawn in comparison with the others; without a
        // number it is 1.
        .specials = {{"multiplier", 4}, {"multiwin", 5}, {"all_light", .5}},
        .meter = meterAt("s", {382, 104}),
        .scene = PointerSpec{.pointer = {"vane", 300, 300}, .at = {480, 370}, .figure = {"weathercock", 190, 190}, .figureAt = {480, 275},
                             .marvel = {"bolt", 240, 230}, .marvelAt = {480, 105}, .flashes = true}});
    game.requests.last = {};
    game.barColour = 0x26304a;
    return game;
}

}  // namespace boards::runlight_umbrevane
