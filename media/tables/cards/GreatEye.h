// The eye of a beast that fills its field.
#pragma once

#include "media/paint/Shape.h"

namespace art {

// Wet, with light sunk into it, beneath a heavy lid. `half` is half its width.
void greatEye(cairo_t* c, Point at, double half, const Tones& iris, bool slit, Colour lid);

}  // namespace art
