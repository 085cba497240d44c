// Roulette for many players at one wheel.
#include "records/tables/usualRoulettes.h"
#include "records/tables/usualShared.h"

namespace tables::roulette_36_syncres {

// Makes a roulette that many players share out of the usual one. `spec()` clears `draw`, sets a
// clock, and then goes through the areas that `rouletteTable` has laid out to add what the other
// players' wins and the darkening need. After that it replaces the buttons, the history, the
// settlement and the layers as a whole, so nothing of the usual ones remains in them.
TableSpec spec() {
    using enum StepAct;
    using enum Layer;
    TableSpec table = rouletteTable("roulette_36_syncres");
    table.versions = {"5001003"};
    table.draw = {};
    table.clock = {.game = "roulette", .rings = {{50, 485}, {920, 485}}, .opensEarly = true, .dimsWaiting = true};
    // A row has one style for all its areas, so its first id is enough to tell zero, column bets
    // and the rest apart. The dark panel has the size of the printed field, but its place counts
    // from the corner of the box, hence the subtraction.
    for (AreaRow& row : table.areas) {
        const Name id = row.ids.front();
        row.style.othersWin = id == "single_0" ? Spot{-32, 0} : id.starts_with("column") ? Spot{0, 60} : Spot{-98, 0};
        if (row.style.lights)
            row.dark = {{"dark_panel", int(row.field.width), int(row.field.height)}, {row.field.x - row.box.x, row.field.y - row.box.y}};
    }
    table.bar.buttons = {{.act = ButtonAct::rebet, .picture = {"rebet", 120, 65}}, {.act = ButtonAct::doubled, .picture = {"double", 120, 65}},
                         {.act = ButtonAct::clear, .picture = {"clear", 120, 65}}, {.act = ButtonAct::commit, .picture = {"confirm", 120, 65}}};
    table.bar.chip = {368, 560}, table.bar.row = {448, 565, 504, 65};
    table.bar.total.box.y = table.bar.win.box.y = 565;
    for (AmountField* field : {&table.bar.total, &table.bar.win}) field->colour = amountYellow, field->captionColour = 0x5bc5ff;
    table.bar.rebetClicks = true;
    table.history = PocketRowSpec{};
    // Each step: its act, the seconds to wait after it, the kinds of rounds that have the step, and a sound.
    table.settlement = {
        {showWinners, 1.2},
        {updateHistory, 0.2},
        {sound, 0, won, "roulette_win"},
        {sound, 0.3, won, "player_wins"},
        {pause, 0.6, playerUnpaid},
        {removeLostChips, 1.2},
        {pause, 0.5, nobodyPaid},
        {addWinChips, 4.9, somebodyPaid},
        {collectChips, 1.2},
        {showWin},
        {pause, 1, won},
        {countWin, 0.2, won},
        {removeMarker, 1},
    };
    table.chipStyle.amountColour = amountYellow;
    table.inscriptions = {"inscriptions", 960, 570};
    table.winMark = {.dim = 0.6, .uncovers = true};
    table.layers = {.atRest = {history, areas, stake, marks, header, tray, bar, rings, veil, notice, show}};
    return table;
}

}  // namespace tables::roulette_36_syncres
