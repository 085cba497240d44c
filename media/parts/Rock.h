// Light and shade of rock that weather has broken, to lay over any colour.
#pragma once
#include "media/paint/Shape.h"

namespace art {

// `size` is that of its largest lumps.
Drawing brokenRock(const Area& over, double size, double strength = 1, int seed = 1);

}  // namespace art
