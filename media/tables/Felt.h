// The woven cloth of a gaming table, lit from above.
#pragma once

#include "media/paint/Shape.h"

namespace art {

void felt(cairo_t* c, const Area& area, Colour light, Colour dark);

// Gives a print the threads of the cloth, so that it seems woven in and not painted on.
void weave(Layer& print);

}  // namespace art
