// An animal's eye that fills a field for bets.
#pragma once

#include "media/paint/Shape.h"

namespace art {

// A wet eye below a heavy lid, with light inside. `half` is half its width.
void greatEye(cairo_t* c, Point at, double half, const Tones& iris, bool slit, Colour lid);

}  // namespace art
