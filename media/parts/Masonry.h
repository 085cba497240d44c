// What makes a painted wall look built: weathered plaster over bricks.
#pragma once
#include "media/paint/Shape.h"

namespace art {

// Details for a wall of any colour: washed by rain, darker at its foot, here and there with bare bricks of that length.
Drawing weathered(const Area& wall, double brick, int seed = 1);

}  // namespace art
