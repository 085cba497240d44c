// The woven cloth of a gaming table, lit from above.
#pragma once

#include "media/paint/Shape.h"

namespace art {

void felt(cairo_t* c, const Area& area, Colour light, Colour dark);

// Draws the threads of the cloth into a print, so that it seems to be woven and not painted.
void weave(Layer& print);

}  // namespace art
