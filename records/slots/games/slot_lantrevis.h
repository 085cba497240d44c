#pragma once

#include "records/slots/RevealSpec.h"

namespace slots::lantrevis {

extern const RevealSpec bonusGame;

// When the player has picked the first pot, a rainbow appears, which is smaller for pots in the back row. From the
// second pot a fiddler jumps out.
inline constexpr int     frontPots = 3;
inline constexpr Opening potRainbow{"animation_rainbow_", 10_fps, {360, 300}, {150, -190}, "slot_lantrevis_rainbow"};
inline constexpr Opening smallPotRainbow{"animation_rainbowsmall_", 9_fps, {240, 200}, {100, -132},
                                         "slot_lantrevis_rainbow"};
inline constexpr Opening potUp{"animation_potUp_", 10_fps, {421, 472}, {0, -128}, "slot_lantrevis_guy"};

}  // namespace slots::lantrevis
