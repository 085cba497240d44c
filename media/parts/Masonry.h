// Draws the surfaces of walls and roofs, over any colour.
#pragma once
#include "media/paint/Shape.h"

namespace art {

// Old plaster, darker at its foot. Here and there bare bricks show, which are `brick` long.
Drawing weathered(const Area& wall, double brick, int seed = 1);

Drawing plaster(const Area& wall, double grain, int seed = 1);  // old plaster without bare bricks
Drawing ashlar(const Area& wall, double stone, int seed = 1);   // rows of hewn stones, each about `stone` long

// Old roof tiles, each about `tile` long, with moss towards the eaves.
Drawing tiling(const Area& roof, double tile, int seed = 1);

}  // namespace art
