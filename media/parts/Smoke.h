// Draws smoke and steam that rise and spread in the wind.
#pragma once
#include "media/paint/Figure.h"

namespace art {

struct Plume {
    Point foot;
    double height, width;  // `width` is the width at the top
    double drift = 0;      // how far the wind has carried the top
    Colour lit, shaded;
    double strength = .9;
    int seed = 8;
};

void plume(Layer& scene, const Plume& plume);

// A bank of spray, steam or dust with ragged edges.
struct Vapour {
    Point middle;
    double halfWidth, halfHeight;
    Colour lit, shaded;
    double strength = .8;
    int seed = 8;
};

void vapour(Layer& scene, const Vapour& vapour);

}  // namespace art
