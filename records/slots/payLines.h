// The way of each line over the columns: a row from 1 (top) to 3 for each. Screens draw it, the operator pays by it.
#pragma once

#include <array>

namespace slots {

using PayLine = std::array<int, 5>;

inline constexpr PayLine payLines[] = {
    {2, 2, 2, 2, 2}, {1, 1, 1, 1, 1}, {3, 3, 3, 3, 3}, {1, 2, 3, 2, 1}, {3, 2, 1, 2, 3},  // 1 to 5
    {2, 1, 2, 1, 2}, {2, 3, 3, 3, 2}, {1, 1, 2, 3, 3}, {3, 3, 2, 1, 1}, {2, 1, 1, 1, 2},  // 6 to 10
    {2, 3, 2, 1, 2}, {1, 2, 2, 2, 1}, {3, 2, 2, 2, 3}, {1, 2, 1, 2, 1}, {3, 2, 3, 2, 3},  // 11 to 15
    {2, 2, 1, 2, 2}, {2, 2, 3, 2, 2}, {1, 1, 3, 1, 1}, {3, 3, 1, 3, 3}, {1, 3, 3, 3, 1},  // 16 to 20
    {3, 1, 1, 1, 3}, {2, 3, 1, 3, 2}, {2, 1, 3, 1, 2}, {1, 3, 1, 3, 1}, {3, 1, 3, 1, 3},  // 21 to 25
    {1, 2, 3, 3, 3}, {3, 2, 1, 1, 1}, {1, 1, 1, 2, 3}, {3, 3, 3, 2, 1}, {2, 1, 2, 3, 2},  // 26 to 30
};

}  // namespace slots
