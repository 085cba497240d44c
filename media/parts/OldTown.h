// Draws plastered houses under tiled roofs, and the towers between them.
#pragma once
#include "media/paint/Shape.h"

namespace art {

struct TownHouse {
    Point foot;            // the corner of the house at which the gable begins
    double gable, length;  // width of the gable, and length of the side that runs back from it
    double walls, roof;    // heights of the walls and the roof
    Colour plaster, tiles;
    int seed = 1;
    bool mirrored = false;  // the gable looks to the right, away from the light
};

void townHouse(Layer& scene, const TownHouse& house);

struct Tower {
    Point foot;  // the middle of the tower's foot
    double width, height;
    Colour stone, tiles;
    int seed = 1;
};

void roundTower(Layer& scene, const Tower& tower);   // under a pointed roof
void squareTower(Layer& scene, const Tower& tower);  // with a clock and a lantern on top

}  // namespace art
