#pragma once

#include "records/slots/SlotSpec.h"

namespace slots::wendrasil {

inline constexpr int  games = 10;       // for a scatter on the first reel and a wild on the last
inline constexpr Name butterfly = "A";  // each wins a further free game, if enough are seen
inline constexpr int  fewestButterflies = 3;
inline constexpr Name trigger = "slot_wendrasil_scatterTrigger";  // heard for both combinations, whatever they win

inline constexpr Art leaves{"leavesBg", 729, 426};

}  // namespace slots::wendrasil
