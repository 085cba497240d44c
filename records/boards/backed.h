// The edge of a chip, around the racers and lamps that the player has bet on.
#pragma once

#include "records/Assets.h"

namespace boards {

inline constexpr Art    backed = {"backed", 104, 104};
inline constexpr double backedHole = 0.74;  // the share of its width that it leaves free

}  // namespace boards
