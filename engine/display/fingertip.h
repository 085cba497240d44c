// Tells a finger that has slipped a little from one that the player has moved away.
#pragma once

#include "engine/geometry.h"

constexpr double fingertip = 48;  // in units of the stage: 4 mm on a small phone, 10 mm on a large tablet

// A finger is never quite still, so it may move this far in a tap, before whatever it holds follows.
constexpr double dragFrom = 10;

// The area in which a finger that began on a control may be lifted. Farther away the player has changed his mind.
inline Rect withSlip(const Rect& control) {
    return {control.x - fingertip, control.y - fingertip, control.width + 2 * fingertip,
            control.height + 2 * fingertip};
}
