#pragma once

#include "records/slots/RevealSpec.h"

namespace slots::elmaquin {

extern const RevealSpec bonusGame;

// This sound is played once for each reel that turns longer because two lamps have appeared.
inline constexpr Name suspenseSound = "slot_elmaquin_scatterLoop";

}  // namespace slots::elmaquin
