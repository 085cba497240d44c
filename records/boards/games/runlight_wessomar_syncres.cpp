// Lanterns of Wessomar: a lighthouse's beam follows the light. All players at a table bet on the same round.
#include "records/boards/usualLights.h"
#include "records/skins/styles.h"

namespace boards::runlight_wessomar_syncres {

BoardSpec spec() {
    BoardSpec game = lightGame("runlight_wessomar_syncres", {
        .colours = "RGY",
        .odds = {{32, 28, 24}, {18, 16, 14}, {10, 9, 8}, {7, 6, 4}},
        .lamps = ovalOf(24, {480, 320}, {420, 266}),
        .lampSize = 88,
        // The special rounds. The number says how often a round is drawn in comparison with the others; without a
        // number it is 1.
        .specials = {{"multiplier", 4}, {"multiwin", 5}, {"all_red"}, {"all_green"}, {"all_light", .2}},
        .scene = PointerSpec{.pointer = {"beam", 150, 860}, .at = {480, 270}, .marvel = {"whale", 540, 340}, .marvelAt = {490, 210}}});
    game.versions = {"5001003"};
    game.requests.draw = "placebetlight";
    game.requests.last = {};
    game.clock = ClockSpec{"light"};
    game.row.first.x = 90;
    for (Box& box : game.boxes) {  // the bets of other players have a line of their own
        box.odds.y = 2, box.odds.height = 25;
        box.stake.y = 27, box.stake.height = 25;
        box.others = {box.stake.x + 14, 52, box.stake.width - 14, 22};
    }
    game.bar.buttons = {{ButtonAct::chip,  "",        {395, 570, 100, 65}, "btn_bet",      styles::BLUE_BUTTON},
                        {ButtonAct::rebet, "rebet",   {505, 570, 230, 65}, "btn_rebet",    styles::BLUE_BUTTON},
                        {ButtonAct::clear, "clear",   {505, 570, 230, 65}, "btn_clearbet", styles::RED_BUTTON},
                        {ButtonAct::start, "confirm", {745, 570, 210, 65}, "btn_confirm",  styles::START_BUTTON}};
    game.barColour = 0x0c2c50;
    return game;
}

}  // namespace boards::runlight_wessomar_syncres
