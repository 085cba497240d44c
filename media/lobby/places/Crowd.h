// Those who came as well: small and many, each a little different. `size` is half a head's width, `who` tells them apart.
#pragma once

#include "media/paint/Shape.h"

namespace art {

void reveller(cairo_t* c, Point head, double size, int who);  // laughs and waves at us
void spectator(cairo_t* c, Point head, double size, int who, Colour light);  // a beast in its best hat, seen from behind

}  // namespace art
