// Where the rounds of a table stand on its road boards. Rows and columns count from the upper left.
#pragma once

#include <string>
#include <vector>

namespace rules {

struct RoadCell {
    int row = 0, column = 0;
    std::string winner;  // in the big road "tie" only for the ties that came before any win
    int ties = 0;        // that followed it

    bool operator==(const RoadCell&) const = default;
};

struct Road {
    std::vector<RoadCell> cells;
    int overflow = 0;  // columns that don't fit into the window
    int shift = 0;     // of these, how many are out of sight at the left
};

struct RoadWindow {
    int rows, columns;
};

// The winners are the oldest first. A cell for each round, column after column.
Road beadRoad(const std::vector<std::string>& winners, RoadWindow);

// A column for each run of one winner; where it can't go down, it goes right. A tie is counted on the cell before it.
Road bigRoad(const std::vector<std::string>& winners, RoadWindow);

}  // namespace rules
