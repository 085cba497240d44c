// The places of a table's past rounds on its road boards. Rows and columns are counted from the upper left.
#pragma once

#include <string>
#include <vector>

namespace rules {

struct RoadCell {
    int row = 0, column = 0;
    std::string winner;  // in the big road, this is "tie" only for ties before the first win
    int ties = 0;        // the number of ties after this win

    bool operator==(const RoadCell&) const = default;
};

struct Road {
    std::vector<RoadCell> cells;
    int excessColumns = 0;  // how many columns don't fit into the window
    // How many columns are hidden at the left at first: `excessColumns`, or fewer if the present run would be hidden.
    int scrolledOut = 0;
};

struct RoadWindow {
    int rows, columns;
};

// The road with a cell for each round, column after column. `winners` begins with the oldest round.
Road beadRoad(const std::vector<std::string>& winners, RoadWindow);

// The road with a column for each run of wins of the same side. If a run can't go down any further, it continues to the
// right. A tie is counted in the cell of the last win.
Road bigRoad(const std::vector<std::string>& winners, RoadWindow);

}  // namespace rules
