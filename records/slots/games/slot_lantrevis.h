#pragma once

#include "records/slots/RevealSpec.h"

namespace slots::lantrevis {

extern const RevealSpec bonusGame;

// The first pick shows a rainbow, which is smaller for pots in the back row. At the second pick a fiddler leaps out of
// the pot.
inline constexpr int     frontPots = 3;
inline constexpr Opening potRainbow{"animation_rainbow_", 10_fps, {360, 300}, {150, -190}, "slot_lantrevis_rainbow"};
inline constexpr Opening smallPotRainbow{"animation_rainbowsmall_", 9_fps, {240, 200}, {100, -132},
                                         "slot_lantrevis_rainbow"};
inline constexpr Opening potUp{"animation_potUp_", 10_fps, {421, 472}, {0, -128}, "slot_lantrevis_guy"};

}  // namespace slots::lantrevis
