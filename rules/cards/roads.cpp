/*
 * Turns a list of winners into cells on a grid, and works out how far the grid must be scrolled.
 * The bead road follows from the number of the round alone. The big road depends on the cells
 * already placed, since a run turns right where the cell below is taken or outside the window.
 */
#include "rules/cards/roads.h"

#include <algorithm>

namespace rules {

Road beadRoad(const std::vector<std::string>& winners, RoadWindow window) {
    Road road;
    for (int round = 0; const auto& winner : winners) {
        road.cells.push_back({round % window.rows, round / window.rows, winner});
        road.excessColumns = std::max(0, round / window.rows + 1 - window.columns);
        ++round;
    }
    road.scrolledOut = road.excessColumns;
    return road;
}

Road bigRoad(const std::vector<std::string>& winners, RoadWindow window) {
    Road road;
    auto& cells = road.cells;
    const auto free = [&](int row, int column) {
        return row < window.rows &&
               std::ranges::none_of(cells, [&](const RoadCell& c) { return c.row == row && c.column == column; });
    };
    // `runColumn` is where the present run began. If a run turns in the top row, it moves along,
    // so the next run can't start on a taken cell.
    int runColumn = 0, lastColumn = 0;
    bool grew = false;  // the latest round has reached a new column
    for (const auto& winner : winners) {
        if (cells.empty())
            cells.push_back({0, 0, winner, winner == "tie" ? 1 : 0});
        else if (const RoadCell last = cells.back(); winner == "tie")
            ++cells.back().ties;
        else if (winner != last.winner)
            cells.push_back({0, ++runColumn, winner});
        else if (free(last.row + 1, last.column))
            cells.push_back({last.row + 1, last.column, winner});
        else
            cells.push_back({last.row, last.row == 0 ? ++runColumn : last.column + 1, winner});
        // A tie or a win in a column already reached makes this false, and the view then goes back
        // to where the run began.
        grew = cells.back().column > lastColumn;
        lastColumn = std::max(lastColumn, cells.back().column);
    }
    road.excessColumns = std::max(0, lastColumn + 1 - window.columns);
    // The present run must stay visible, even if an older run reaches far to the right.
    road.scrolledOut = grew ? road.excessColumns : std::min(road.excessColumns, runColumn);
    return road;
}

}  // namespace rules
