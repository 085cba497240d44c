#pragma once

#include "records/slots/CellClips.h"
#include "records/slots/WildReelsSpec.h"

namespace slots::balvessor {

extern const WildReelsSpec respinWilds;
extern const CellClips lordWins;

// `triggerSound` is played only if one of the first four reels shows a wild. `wildWinSound` is also played for a win on
// a reel that is covered by wilds and doesn't turn.
inline constexpr Name triggerSound = "slot_balvessor_scatterTrigger", wildWinSound = "slot_balvessor_wildWin";

inline constexpr Name respinType = "respin";
inline constexpr int  respins = 3;
inline constexpr int  multipliers[] = {2, 2, 2, 3, 3, 5};  // each ordinary free game gets one of these

}  // namespace slots::balvessor
