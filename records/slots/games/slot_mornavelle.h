#pragma once

#include "records/slots/RevealSpec.h"

namespace slots {

extern const RevealSpec slot_mornavelle_bonusGame;

inline constexpr Name   courtMask = "W2", courtQueen = "B1";
inline constexpr Symbol courtMaskSymbol{courtMask, "iconMornavelle", "mornavelle_", 4_fps, stays};
inline constexpr int    courtMaskFrames = 6;

}  // namespace slots
