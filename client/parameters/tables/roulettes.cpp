// The single-player roulettes. Skins copy `roulette_36Screen`, so they stand in this file, too.
#include "client/parameters/tables/TableSpec.h"

namespace tables {

// The pockets stand in their order around the wheel, not by number. After the green 0, red and
// black take turns from 32 (red) to 26 (black); sorting them would put 10 and 11, both black, side
// by side. Each number from 0 to 36 occurs once, and each needs an area "single_" with that number
// in the table below.
const WheelSpec roulette36spin{
    .pockets = {0, 32, 15, 19, 4, 21, 2, 25, 17, 34, 6, 27, 13, 36, 11, 30, 8, 23, 10,
                5, 24, 16, 33, 1, 20, 14, 31, 9, 22, 18, 29, 7, 28, 12, 35, 3, 26},
    .ballScale = 0.35, .marker = {"chess", 55, 55}};

// Bets on borders and corners don't light up, and those at the left have no room for win chips beside them.
const AreaStyle inside{}, number{.lights = true}, edge{.lights = true, .winX = 22},
    side{.lights = true, .win = {0, 60}}, even{.lights = true, .stakeAbove = true},
    low{.lights = true, .stakeAbove = true, .winX = 22};

// Three rows of twelve numbers, from the top row down; between them what lies on their borders.
const std::vector<AreaRow> roulette_Table{
    {ids("split_h_", 3, 33, 3), {151, 146, 30, 94}, 65, inside},
    {{"split_h_03"}, {86, 146, 30, 94}, 0, inside},
    {{"single_3"}, {115, 162, 36, 68}, 0, edge},
    {ids("single_", 6, 36, 3), {180, 162, 36, 68}, 65, number},
    {{"column_3"}, {880, 146, 62, 94}, 0, side},

    {ids("corner_", 2, 32, 3), {151, 229, 30, 30}, 65, inside},
    {{"basket_2"}, {86, 229, 30, 30}, 0, inside},
    {ids("split_v_", 2, 35, 3), {115, 229, 36, 30}, 65, inside},

    {ids("split_h_", 2, 32, 3), {151, 259, 30, 68}, 65, inside},
    {{"split_h_02"}, {86, 259, 30, 68}, 0, inside},
    {{"single_2"}, {115, 259, 36, 68}, 0, edge},
    {ids("single_", 5, 35, 3), {180, 259, 36, 68}, 65, number},
    {{"column_2"}, {880, 243, 62, 94}, 0, side},

    {ids("corner_", 1, 31, 3), {151, 326, 30, 30}, 65, inside},
    {{"basket_1"}, {86, 326, 30, 30}, 0, inside},
    {ids("split_v_", 1, 34, 3), {115, 326, 36, 30}, 65, inside},

    {ids("split_h_", 1, 31, 3), {151, 356, 30, 68}, 65, inside},
    {{"split_h_01"}, {86, 356, 30, 68}, 0, inside},
    {{"single_1"}, {115, 356, 36, 68}, 0, edge},
    {ids("single_", 4, 34, 3), {180, 356, 36, 68}, 65, number},
    {{"column_1"}, {880, 340, 62, 94}, 0, side},

    {ids("line_", 0, 11), {86, 424, 30, 30}, 65, inside},
    {ids("street_", 1, 12), {115, 424, 36, 30}, 65, inside},
    {{"single_0"}, {19, 146, 78, 288}, 0, side},
    {ids("dozen_", 1, 3), {100, 438, 257, 45}, 260, number},
    {{"low"}, {100, 485, 127, 45}, 0, low},
    {{"even", "red", "black", "odd", "high"}, {230, 485, 127, 45}, 130, even},
};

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

// A const object is private to its file unless it has been declared extern, so this line is what
// lets other files refer to the record.
extern const TableSpec roulette_36Screen;
// Uses the objects above, which must stay above it: within a file, such objects are initialised in
// the order of their definitions. The order of the rows in `roulette_Table` counts as well, as a
// later area lies on top. In a row, each id stands one pitch further right: "single_36" is the
// eleventh from 180, so it begins at 180 + 10 * 65 = 830.
const TableSpec        roulette_36Screen{
    .id = "roulette_36", .module = "roulette", .init = "initroulette", .draw = "drawroulette",
    .background = {"roulette_bg", 960, 570},
    .areas = roulette_Table,
    .buttons = {{Do::clear, "clear", "blueButton"}, {Do::rebet, "rebet", "redButton"},
                {Do::commit, "spin", "dealButton"}},
    .chipButton = {400, 560},
    .chipSounds = {"chip_place1", "chip_place2", "chip_place3"},
    .guide = {.pages = 6},
    .stage = roulette36spin,
    .history = StripSpec{.slots = 11},
    .settlement = rouletteSettlement,
    .count = {.percent = 5},
};

}  // namespace tables
