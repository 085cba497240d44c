// A die of coloured glass, lying on the table.
#pragma once

#include "media/paint/Light.h"

namespace art {

// `top` is the number that looks up; `turn` is how the die lies, in radians.
void die(cairo_t* c, Point centre, double radius, int top, const Hue& hue, double turn = .6);

}  // namespace art
