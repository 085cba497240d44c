// Plastered houses under tiled roofs, and the towers between them.
#pragma once
#include "media/paint/Shape.h"

namespace art {

struct TownHouse {
    Point foot;            // of the corner at which its gable begins
    double gable, length;  // how wide the gable is, and the long side that runs back from it
    double walls, roof;    // heights
    Colour plaster, tiles;
    int seed = 1;
    bool mirrored = false;  // the gable looks to the right, away from the lamp
};

void townHouse(Layer& scene, const TownHouse& house);

struct Tower {
    Point foot;  // its middle
    double width, height;
    Colour stone, tiles;
    int seed = 1;
};

void roundTower(Layer& scene, const Tower& tower);   // under a pointed roof
void squareTower(Layer& scene, const Tower& tower);  // with a clock and a lantern on top

}  // namespace art
