#pragma once

#include "records/slots/Act.h"
#include "records/slots/WildReelsSpec.h"

namespace slots::balvessor {

extern const WildReelsSpec respinWilds;
extern const Acts          lordWins;

// The first is heard only with a wild on the first four reels, the second also for a win on a held reel.
inline constexpr Name trigger = "slot_balvessor_scatterTrigger", wildWin = "slot_balvessor_wildWin";

inline constexpr Name respinType = "respin";
inline constexpr int  respins = 3;
inline constexpr int  multipliers[] = {2, 2, 2, 3, 3, 5};  // each ordinary free game draws one

}  // namespace slots::balvessor
