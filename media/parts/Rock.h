// Draws the light and shade of weathered rock, over any colour.
#pragma once
#include "media/paint/Shape.h"

namespace art {

// `size` is the size of the largest lumps.
Drawing brokenRock(const Area& over, double size, double strength = 1, int seed = 1);

}  // namespace art
