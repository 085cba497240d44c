// What roulettes have in common. The record of each table starts from these functions.
#pragma once

#include "records/tables/TableSpec.h"

namespace tables {

TableSpec rouletteTable(Name id);        // a table with 36 numbers
// The same table, but the cloth lies one unit higher, and all chips have the same sound.
TableSpec raisedRouletteTable(Name id);

// The areas of three rows of numbers, beginning with the top row, and the bets on the borders between the numbers. The
// zero lies at the left, the column bets at the right.
std::vector<AreaRow> rouletteCloth(int columns, double pitch, const Area& zero);

// Bets on borders and corners have no light. Bets at the left edge have no room for the win's chips beside them.
namespace bets {
inline const AreaStyle inside{}, number{.lights = true}, edge{.lights = true, .winX = 22},
    side{.lights = true, .win = {0, 60}}, even{.lights = true, .stakeAbove = true},
    low{.lights = true, .stakeAbove = true, .winX = 22};
}  // namespace bets

}  // namespace tables
