// Where the rounds of a table stand on its road boards. Rows and columns count from the upper left.
#pragma once

#include <string>
#include <vector>

namespace rules {

struct RoadCell {
    int row = 0, column = 0;
    std::string winner;  // in the big road it is "tie" only for ties that came before any win
    int ties = 0;        // how many ties followed this win

    bool operator==(const RoadCell&) const = default;
};

struct Road {
    std::vector<RoadCell> cells;
    int overflow = 0;  // how many columns don't fit into the window
    int shift = 0;     // how many columns are out of sight at the left
};

struct RoadWindow {
    int rows, columns;
};

// A cell for each round, column after column. `winners` begins with the oldest round.
Road beadRoad(const std::vector<std::string>& winners, RoadWindow);

// A column for each run of one winner; where that can't go down, it goes right. A tie is counted on the cell before it.
Road bigRoad(const std::vector<std::string>& winners, RoadWindow);

}  // namespace rules
