// Belangkai: a spinning top with four faces.
#include "records/tables/usualDice.h"

namespace tables::casino_belangkai {

namespace {

constexpr AreaStyle blinking = copyWith(plainArea, [](AreaStyle& style) { style.lights = true; });

const std::vector<AreaRow> belangkai_Table{
    // Each row lists the areas, their size, the corners of their boxes, the chips' place in a box, and the panels that
    // show a result.
    areaRow(ids("face_", 1, 4), {176, 222}, inLine(spread(24, 576, 4), 90), {}, {}, {}, blinking),
    areaRow(pairs("faces_", 4), {237, 104}, {{24, 322}, {269, 322}, {515, 322}, {24, 434}, {269, 434}, {515, 434}}, {}, {},
            {}, blinking),
};

}  // namespace

TableSpec spec() {
    using enum Layer;
    TableSpec table = sicBoTable("casino_belangkai");
    table.versions = {"5001002"};
    table.init = "initbelangkai", table.draw = "drawbelangkai";
    table.background.key = "belangkai_bg";
    table.areas = belangkai_Table;
    table.guide = {.pages = 3};
    table.show = DiceSpec{.resultKey = "winbelangkai", .pieces = 1, .faces = {"1", "2", "3", "4"}, .view = TopSpec{}};
    table.history = ColumnSpec{};
    putBefore(StepAct::removeLostChips, StepAct::stopBlink, table.settlement);
    table.count = countToNearest;
    table.winMark = {};
    table.layers.atRest = {history, areas, stake, header, tray, bar, veil, show};
    return table;
}

}  // namespace tables::casino_belangkai
