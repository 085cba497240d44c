#pragma once

#include "records/slots/RevealSpec.h"

namespace slots::elmaquin {

extern const RevealSpec bonusGame;

inline constexpr Name lampsWait = "slot_elmaquin_scatterLoop";  // once for each reel that two lamps keep turning

}  // namespace slots::elmaquin
