// A heap of star coins with a few cut stones in it.
#pragma once

#include "media/paint/Studio.h"

namespace lobby {

using namespace art;

struct Heap { P top; double halfWidth, height; unsigned seed; };

void treasure(cairo_t* c, const Heap& heap);

}  // namespace lobby
