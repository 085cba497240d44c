// Open ground as somebody sees it who stands on it: strokes and stones grow towards the viewer. Each is laid over the
// colour that is there already; clip it to what it shall cover.
#pragma once
#include "media/paint/Shape.h"

namespace art {

struct Ground {
    double horizon, bottom;
    Colour light, shade;
    double size = 1;  // of its stones, blades or ripples
    int seed = 1;
};

Drawing turf(const Ground& ground);
Drawing sand(const Ground& ground);     // blown into ripples
Drawing cobbles(const Ground& ground);  // rounded, with dark joints

// The shade in which something stands; it has no edge.
Drawing contactShade(Point middle, double halfWidth, double halfHeight, Colour colour);

}  // namespace art
