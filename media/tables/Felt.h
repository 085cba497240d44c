// The woven cloth of a gaming table, lit from above.
#pragma once

#include "media/paint/Layer.h"

namespace art {

void felt(cairo_t* c, const Area& area, Colour light, Colour dark);

}  // namespace art
