// Draws open ground, seen by somebody who stands on it: stones and blades of grass are larger near the viewer. Each
// drawing adds light and shade to the colour that is there already. Clip it to the area that it should cover.
#pragma once
#include "media/paint/Shape.h"

namespace art {

struct Ground {
    double horizon, bottom;
    Colour light, shade;
    double size = 1;  // size of stones, blades or ripples
    int seed = 1;
};

Drawing turf(const Ground& ground);
Drawing sand(const Ground& ground);     // with ripples made by the wind
Drawing cobbles(const Ground& ground);  // rounded stones with dark joints

// The soft shadow on the ground beneath a thing that stands there.
Drawing contactShade(Point middle, double halfWidth, double halfHeight, Colour colour);

}  // namespace art
