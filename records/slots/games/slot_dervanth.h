#pragma once

#include "records/slots/ReelPickSpec.h"

namespace slots::dervanth {

extern const ReelPickSpec wildPick;  // its values are the numbers of free games that wilds can win

inline constexpr int  scatterGames = 10;
inline constexpr Name wildSet = "freespin_wild", scatterSet = "freespin_scatter";
inline constexpr Art  scatterBack{"slot_dervanth_bgfreespin2", 960, 570};

}  // namespace slots::dervanth
