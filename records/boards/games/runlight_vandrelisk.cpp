// Dragon Lamp Ring: a jade dragon chases the light with its pearl. The game's bar has pictures of its own.
#include "records/boards/usualLights.h"

namespace boards::runlight_vandrelisk {

static void useOwnPictures(AmountField& field, Name frame) {
    field.frame.picture = {frame, Media::Game, {190, 65}};
    field.caption.at.y = 575, field.caption.at.height = 25;
    field.caption.size = fontSize(20);
    field.amount.at.y = 592;
}

static void useOwnPictures(BarSpec& bar) {
    constexpr Name pictures[] = {"betBtn", "autoBtn", "rebetBtn", "clearBtn", "startBtn", "lastResultBtn", "lastResultBtn"};
    for (BoardButton& button : bar.buttons) {
        button.picture = {pictures[int(button.act)], int(button.at.width), int(button.at.height)};
        button.style = button.litStyle = {};
    }
    bar.labels = fontSize(24);
    useOwnPictures(bar.win, "winBox");
    useOwnPictures(bar.total, "totalBetBox");
}

BoardSpec spec() {
    BoardSpec game = lightGame("runlight_vandrelisk", {
        .colours = "RGY",
        .odds = {{32, 28, 24}, {18, 16, 14}, {10, 9, 8}, {7, 6, 4}},
        .lamps = ovalOf(24, {480, 320}, {420, 266}),
        .lampSize = 88,
        // The special rounds. The number says how often a round is drawn in comparison with the others; without a
        // number it is 1.
        .specials = {{"multiplier", 4}, {"multiwin", 5}, {"all_red"}, {"all_green"}, {"all_light", .2}},
        .openingSeconds = 1,
        .meter = meterAt("b", {382, 104}),
        .scene = PointerSpec{.pointer = {"pearl", 330, 330}, .at = {480, 350}, .figure = {"dragon", 330, 320}, .figureAt = {480, 368}}},
        {"zhuang", "xian", "he"});
    game.versions = {"5001002"};
    useOwnPictures(game.bar);
    game.panel.entrySeconds = 1;
    game.panel.headerAtEntry = -7;
    game.row.narrow = {"normal", "multiplier", "jackpot"};
    game.payout.soundLoops = false;
    game.payout.then = Payout::waitsAfterJackpot;
    game.barColour = 0x06382a;
    return game;
}

}  // namespace boards::runlight_vandrelisk
