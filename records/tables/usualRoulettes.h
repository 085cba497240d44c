// What the roulettes have alike; a table's record starts from these.
#pragma once

#include "records/tables/TableSpec.h"

namespace tables {

TableSpec rouletteTable(Name id);        // 36 numbers
TableSpec raisedRouletteTable(Name id);  // the cloth lies a unit higher, and all chips sound alike

// Three rows of numbers, from the top row down; between them what lies on their borders. The zero lies at the left, the
// column bets at the right.
std::vector<AreaRow> rouletteCloth(int columns, double pitch, const Area& zero);

// Bets on borders and corners don't light up, and those at the left have no room for win chips beside them.
namespace bets {
inline const AreaStyle inside{}, number{.lights = true}, edge{.lights = true, .winX = 22},
    side{.lights = true, .win = {0, 60}}, even{.lights = true, .stakeAbove = true},
    low{.lights = true, .stakeAbove = true, .winX = 22};
}  // namespace bets

}  // namespace tables
