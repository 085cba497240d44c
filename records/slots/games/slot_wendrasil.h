#pragma once

#include "records/slots/SlotSpec.h"

namespace slots::wendrasil {

// The number of free games for a scatter on the first reel and a wild on the last.
inline constexpr int  games = 10;
inline constexpr Name butterfly = "A";  // if there are enough butterflies, each wins a further free game
inline constexpr int  fewestButterflies = 3;
inline constexpr Name triggerSound = "slot_wendrasil_scatterTrigger";  // played when one of these combinations appears

inline constexpr Art leaves{"leavesBg", 729, 426};

}  // namespace slots::wendrasil
