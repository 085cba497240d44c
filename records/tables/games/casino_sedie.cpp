// Sedie: players bet on how many of four coins show their white or red side.
#include "records/tables/usualDice.h"

namespace tables::casino_sedie {

namespace {

// The boxes form a grid of three columns and two rows. Columns start 254 apart and are 247 wide,
// which leaves 7 between them; rows start 138 apart and are 130 high, which leaves 8. The left
// column has rows of its own because its chips stand at 123 rather than 124.
const std::vector<AreaRow> sedie_Table{
    // Each row lists the areas, their size, the corners of their boxes, the chips' place in a box, and the panels that
    // show a result.
    areaRow({"all_white"}, {247, 130}, {{103, 265}}, Spot{123, 65}, "blackpanel"),
    areaRow({"even_number", "all_red"}, {247, 130}, inLine({357, 611}, 265), Spot{124, 65}, "blackpanel"),
    areaRow({"triple_white"}, {247, 130}, {{103, 403}}, Spot{123, 65}, "blackpanel"),
    areaRow({"odd_number", "triple_red"}, {247, 130}, inLine({357, 611}, 403), Spot{124, 65}, "blackpanel"),
};

const ShakerSpec sedie_game{
    .plate = {"plate", 370, 370}, .cover = {"bowl", 300, 340}, .piece = {"", 72, 72},
    .rest = {.plate = {480, 0}, .cover = -20}, .inUse = {.plate = {480, 320}, .cover = 280},
    .coverAtFirst = {480, -700}, .baseAngles = 270, .firstAngle = 0, .firstFace = "W", .calls = ShakerSpec::twoWinners,
    .callGap = 0.3,
    // The open plate stands between the header and the areas.
    .settling = ShakerSpec::Pose{.plate = {480, 166}, .cover = -360, .scale = 0.5},
    .host = Onlooker{{pictureOf({"panda", 300, 196}), {562, 68}}}};

}  // namespace

TableSpec spec() {
    using enum Layer;
    // Whatever isn't assigned below keeps the value that the sic bo table gives it, so a change to
    // that table can show up here too.
    TableSpec table = sicBoTable("casino_sedie");
    table.init = "initsedie", table.draw = "drawsedie";
    table.background.key = "bgSedie";
    table.areas = sedie_Table;
    table.bar = {.buttons = {{.act = ButtonAct::clear, .picture = {"btnClear", 154, 65}},
                             {.act = ButtonAct::rebet, .picture = {"btnRebet", 154, 65}},
                             {.act = ButtonAct::commit, .picture = {"btnStart", 154, 65}}},
                 .chip = {334, 565}, .row = {474, 568, 478, 65},
                 .total = {.box = {10, 565, 250, 35}, .frame = pictureOf({"currency_container_bets", 250, 35})},
                 .win = {.box = {10, 602, 250, 35}, .frame = pictureOf({"currency_container_win", 250, 35})}};
    // The three buttons are 154 wide and start 162 apart, at 241, 403 and 565, so 8 units stay
    // free between neighbours.
    table.guide = {.pages = 2,
                   .previous = {{"btnPrevious", Media::Game, {154, 65}}, "btnPrevious_down", {241, 575}},
                   .back = {{"btnReturn", Media::Game, {154, 65}}, "btnReturn_down", {403, 575}},
                   .next = {{"btnForward", Media::Game, {154, 65}}, "btnForward_down", {565, 575}}};
    // The faces are letters, and `firstFace` in `sedie_game` has to be one of them.
    table.show = DiceSpec{.resultKey = "winsedie", .pieces = 4, .faces = {"W", "R"}, .view = sedie_game};
    table.history = HistoryTraySpec{.background = {"history", 620, 186}, .closed = {901, 71}, .open = {340, 71},
                                    .entry = {"history_", 38, 38}, .most = 11, .first = {72, 12}, .second = {138, 12},
                                    .nextThrow = {47, 0}, .nextFace = {0, 41}};
    // The two added steps belong together: chips are raised before the lost ones go and lowered
    // again before the rest are collected. Leaving out one of them would break the pair.
    putBefore(StepAct::removeLostChips, StepAct::raiseChips, table.settlement);
    putBefore(StepAct::collectChips, StepAct::lowerChips, table.settlement);
    table.count = countToNearest;
    table.chipStyle.stake = {-27.5, 27.5};
    // While paying, `show` and `areas` trade places in the order, and the other layers keep
    // theirs.
    table.layers = {.atRest = {areas, stake, tray, bar, show, history, header},
                    .paying = {show, stake, tray, bar, areas, history, header}};
    return table;
}

}  // namespace tables::casino_sedie
