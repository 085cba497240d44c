// The woven cloth of a gaming table, lit from above.
#pragma once

#include "media/paint/Shape.h"

namespace art {

void felt(cairo_t* c, const Area& area, Colour light, Colour dark);

// Gives whatever is painted there the threads of cloth, so that a print lies in it and not on it.
void weave(Layer& print);

}  // namespace art
