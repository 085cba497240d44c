// The eight animals that a player may choose as his portrait, and their frame.
#pragma once

#include "media/paint/Figure.h"

namespace art {

void animalPortrait(cairo_t* c, int index, Size size);  // a round portrait; `index` counts from 0
void portraitRing(cairo_t* c, Size size);

}  // namespace art
