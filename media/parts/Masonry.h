// What makes a painted wall look built. Details for a wall of any colour.
#pragma once
#include "media/paint/Shape.h"

namespace art {

// Plaster that rain has washed for years: darker at its foot, here and there with bare bricks `brick` long.
Drawing weathered(const Area& wall, double brick, int seed = 1);

Drawing plaster(const Area& wall, double grain, int seed = 1);  // washed by rain, but without bare bricks
Drawing ashlar(const Area& wall, double stone, int seed = 1);   // hewn stones about `stone` long, in courses

// Old roof tiles, about `tile` long, with moss towards the eaves.
Drawing tiling(const Area& roof, double tile, int seed = 1);

}  // namespace art
