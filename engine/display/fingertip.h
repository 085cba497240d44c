// Tells a finger that has slipped a little from one that the player has moved away.
#pragma once

#include "engine/display/Touch.h"

#include <cmath>

constexpr double fingertip = 48;  // in units of the stage: 7 mm on a phone

// Whether the finger is so far from where it came down that the player may have changed his mind.
inline bool hasSlidAway(const Touch& touch) {
    return std::hypot(touch.at.x - touch.begin.x, touch.at.y - touch.begin.y) >= fingertip;
}
