#pragma once

#include "records/slots/SlotSpec.h"

namespace slots::wendrasil {

inline constexpr int  games = 10;       // for a scatter on the first reel and a wild on the last
inline constexpr Name butterfly = "A";  // in those, so many or more win a game each:
inline constexpr int  fewestButterflies = 3;
inline constexpr Name trigger = "slot_wendrasil_scatterTrigger";  // is heard for these symbols, too, whatever they win

inline constexpr Art leaves{"leavesBg", 729, 426};

}  // namespace slots::wendrasil
