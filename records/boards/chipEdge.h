// A ring that looks like the edge of a chip. It surrounds the racers and lamps on which the player has bet.
#pragma once

#include "records/Assets.h"

namespace boards {

inline constexpr Art    chipEdge = {"backed", 104, 104};
inline constexpr double chipEdgeHole = 0.74;  // the width of the ring's hole, as a share of the ring's width

}  // namespace boards
