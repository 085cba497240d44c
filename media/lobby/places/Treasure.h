// Gold coins with a star: heaps with a few cut stones in them, and handfuls in the air.
#pragma once

#include "media/paint/Shape.h"

namespace art {

struct Heap {
    Point top;
    double halfWidth, height;
    int seed;
};

void treasure(cairo_t* c, const Heap& heap);

// Coins that fly along a path. Their radius grows from `from` to `to`, and they lie up to `stray` beside the path.
struct Shower {
    Line path;
    double spacing;
    double from, to;
    double stray;
    int seed;
};

void shower(Layer& picture, const Shower& coins);

}  // namespace art
