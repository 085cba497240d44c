/*
 * Shares the slot's bonus stage, which a source file defines, with compile-time constants for one
 * symbol.
 */
#pragma once

#include "records/slots/RevealSpec.h"

namespace slots::mornavelle {

extern const RevealSpec bonusGame;

inline constexpr Name   mask = "W2", queen = "B1";
inline constexpr Symbol maskSymbol{mask, "iconMornavelle", "mornavelle_", 4_fps, stays};
inline constexpr int    maskFrames = 6;

}  // namespace slots::mornavelle
