// What makes a painted wall look built. Details for a wall of any colour.
#pragma once
#include "media/paint/Shape.h"

namespace art {

// Plaster that rain has washed for years: darker at its foot, here and there with bare bricks of that length.
Drawing weathered(const Area& wall, double brick, int seed = 1);

Drawing plaster(const Area& wall, double grain, int seed = 1);  // washed by rain, but without bare bricks
Drawing ashlar(const Area& wall, double stone, int seed = 1);   // hewn stones of about that length, in courses

// Tiles of about that length that have lain on a roof for long; towards the eaves they gather moss.
Drawing tiling(const Area& roof, double tile, int seed = 1);

}  // namespace art
