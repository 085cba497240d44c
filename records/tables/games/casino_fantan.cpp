// Fan tan. An area's id consists of the numbers that win and, if there is one, the number that returns the bet.
#include "records/tables/usualDice.h"

#include <cmath>

namespace tables::casino_fantan {

namespace {

// Lays the areas side by side from x = 152 to x = 904. Four of them get floor(756 / 4) - 4 = 185
// units of width each, and the last is given 904 - 185 = 719 as its x, so that its right edge
// meets 904. The count is taken before the names are moved out of `areas`.
AreaRow band(std::vector<std::string> areas, double y, double height, Name dark) {
    const int    count = static_cast<int>(areas.size());
    const double width = std::floor(756. / count) - 4;
    return areaRow(std::move(areas), {width, height}, inLine(spread(152, 904 - width, count), y), {}, dark, "#");
}

const std::vector<AreaRow> fantan_Table{
    band({"sam_123", "sam_124", "sam_134", "sam_234"}, 110, 60, "dark_sam"),
    band({"nga_123", "nga_124", "nga_132", "nga_134", "nga_142", "nga_143", "nga_231", "nga_234", "nga_241", "nga_243",
          "nga_341", "nga_342"}, 174, 102, "dark_nga"),
    band({"nim_12", "nim_13", "nim_14", "nim_21", "nim_23", "nim_24", "nim_31", "nim_32", "nim_34", "nim_41", "nim_42",
          "nim_43"}, 280, 84, "dark_nim"),
    band(pairs("kwok_", 4), 368, 66, "dark_kwok"),
    band(ids("fan_", 1, 4), 438, 106, "dark_fan"),
};

}  // namespace

TableSpec spec() {
    using enum Layer;
    TableSpec table = sicBoTable("casino_fantan");
    table.versions = {"5001002"};
    table.init = "initfantan", table.draw = "drawfantan";
    table.background.key = "bgFantan";
    table.areas = fantan_Table;
    // Replaces the whole guide, so whatever buttons the sic bo table set are dropped. Assigning
    // `guide.pages` alone would keep them.
    table.guide = {.pages = 3};
    table.show = DiceSpec{.resultKey = "winfantan", .pieces = 1, .faces = {"1", "2", "3", "4"}, .view = FanTanSpec{}};
    // A throw has a single piece here, so there is no second face to set off and `nextFace` stays
    // zero.
    table.history = HistoryTraySpec{.background = {"history", 630, 100}, .closed = {914, 70}, .open = {330, 70},
                                    .entry = {"history_", 56, 56}, .most = 9, .first = {58, 22}, .second = {138, 22},
                                    .nextThrow = {60, 0}, .nextFace = {}};
    table.count = countToNearest;
    table.winMark = {.dim = 0.7, .light = WinMark::steady};
    table.layers = {.atRest = {show, areas, history, stake, tray, bar, header}};
    return table;
}

}  // namespace tables::casino_fantan
