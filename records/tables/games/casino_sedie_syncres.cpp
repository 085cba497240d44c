// Sedie, the game with four coins, for many players.
#include "records/tables/usualShared.h"

namespace tables::casino_sedie { TableSpec spec(); }

namespace tables::casino_sedie_syncres {

// Builds one area whose chips, panels and totals follow from its box. `panelX` is a screen
// position, as `box.x` is, and becomes an offset from the box: for "all_white", 5 - 6 = -1.
static AreaRow mat(Name id, const Area& box, double panelX) {
    // The boxes used below are 183 or 378 wide, so 200 tells the two sizes apart.
    const bool   big = box.width > 200;
    const int    width = int(box.width), height = int(box.height);
    const Spot   by{panelX - box.x, 0};
    // Four stacks lie side by side, from the left: the player's win, the player's bet, the others' bets, the others'
    // win.
    const double pitch = big ? 60 : 41;
    // The anchor is the place of the player's bet, the second stack, and is chosen so that all
    // four stacks are centred. In a box 183 wide it is (183 - 55 - 41) / 2 = 43.5; the stacks then
    // reach from 2.5 to 43.5 + 82 + 55 = 180.5, with 2.5 free on either side.
    return {.ids = {std::string(id)}, .box = box,
            .style = {.win = {-pitch, 0}, .winAmount = {0, 42}, .othersWin = {2 * pitch, 0}, .others = {pitch, 0}},
            .anchor = Spot{(box.width - 55 - pitch) / 2, big ? 62. : 52.},
            .dark = {{big ? "big_dark" : "small_dark", width, height}, by},
            .light = {{big ? "big_light" : "small_light", width, height}, by},
            .totals = {.confirmed = {box.x + box.width - (big ? 150 : 110), box.y + box.height - 31, big ? 140. : 102., 24}}};
}

TableSpec spec() {
    using enum StepAct;
    using enum Layer;
    // `spec` returns a table by value, so the changes below don't touch the one for
    // `casino_sedie`.
    TableSpec table = casino_sedie::spec();
    table.id = "casino_sedie_syncres";
    table.draw = {};
    table.clock = {.game = "sedie", .rings = {{480, 340}}, .waiting = {"waitingForNextRound", 620, 150}, .opensWithRules = true,
                   .warnsTooDear = true, .refusesSmallRest = true, .sendsEmptyBets = true,
                   .keepsRebet = true, .opensEarly = true, .dimsBetween = true};
    // These areas replace those of `casino_sedie` and add "double_double", which that table lacks.
    table.areas = {mat("all_white", {6, 407, 183, 135}, 5),       mat("even_number", {5, 251, 378, 148}, 5),
                   mat("all_red", {196, 407, 183, 135}, 195),     mat("triple_white", {770, 407, 183, 135}, 770),
                   mat("odd_number", {576, 251, 378, 148}, 576),  mat("triple_red", {576, 407, 183, 135}, 576),
                   mat("double_double", {388, 407, 183, 135}, 388)};
    // The box and its frame get the same width, so the picture still fills the field. Pointers are
    // needed for the loop to change the table's own fields.
    for (AmountField* field : {&table.bar.total, &table.bar.win}) {
        field->box.width = field->frame.size.width = 185;
        field->colour = 0xffeb00, field->size = 23;
    }
    // Both outer buttons move 8 units towards the middle one at 403. Being 154 wide, they now
    // touch it: 249 + 154 = 403 and 403 + 154 = 557.
    table.guide.previous.at.x = 249, table.guide.next.at.x = 557;

    // This must stay a reference, or the edits would be lost in a copy. `std::get` throws if the
    // sedie table ever holds another kind of show or view.
    auto& shaker = std::get<ShakerSpec>(std::get<DiceSpec>(table.show).view);
    shaker.rest = {.plate = {480, 166}, .cover = 146, .scale = 0.5};
    // The same height as `rest.cover`, so the cover starts where it rests.
    shaker.coverAtFirst = {480, 146};
    shaker.host = {};
    table.history = ParityRoadSpec{.tray = {.background = {"bgHistory", 960, 180}, .closed = {901, 71}, .open = {0, 71},
                                            .opening = 0.5, .closing = 0.5, .entry = {"", 30, 30}, .most = 24,
                                            .first = {68, 10}, .second = {}, .nextThrow = {34, 0}, .nextFace = {0, 33}}};
    // Each step: its act, the seconds to wait after it, the kinds of rounds that have the step, and a sound.
    table.settlement = {
        {openHistory},
        {showWinners, 1},
        {updateHistory, 0.4},
        {sound, 0, won, "win_sound"},
        {sound, 0.3, won, "player_wins"},
        {pause, 0.6, playerUnpaid},
        {closeHistory},
        {removeLostChips, 1.2},
        {pause, 0.5, nobodyPaid},
        {addWinChips, 3.9, somebodyPaid},
        {collectChips, 2.2},
        {showWin},
        {pause, 2.5, won},
        {countWin, 0.2, won},
    };
    table.chipStyle = {.holdTakesBack = false, .amountColour = amountYellow, .sounds = {.others = {"chip_place"}}, .showsStake = false,
                       .othersAlpha = 1};  // others' chips needn't be faint, since they don't lie on the player's chips here
    table.winMark = {.uncovers = true, .light = WinMark::flashing, .overChips = true};
    // Replaces all the orders, so the separate one that `casino_sedie` has for paying is dropped
    // as well.
    table.layers = {.atRest = {rings, areas, tray, bar, veil, show, history, notice, header}, .veilTakesTouches = true};
    return table;
}

}  // namespace tables::casino_sedie_syncres
