// A heap of star coins with a few cut stones in it.
#pragma once

#include "media/paint/Layer.h"

namespace art {

struct Heap {
    Point top;
    double halfWidth, height;
    int seed;
};

void treasure(cairo_t* c, const Heap& heap);

}  // namespace art
