#pragma once

#include "records/slots/RevealSpec.h"

namespace slots::elmaquin {

extern const RevealSpec bonusGame;

// Played once for each reel that turns longer because of two lamps.
inline constexpr Name lampsWait = "slot_elmaquin_scatterLoop";

}  // namespace slots::elmaquin
