// White icons for buttons. Each is drawn between -1 and 1; `size` is the distance from its middle to its edge.
#pragma once

#include "media/paint/Figure.h"

namespace art {

namespace glyph {
extern const Drawing chevron,  // returns to the previous page
    goBack,                    // an arrow that bends to the left
    info, gear, plus, minus, sound, again, key, door, cross;
}  // namespace glyph

void sign(cairo_t* c, const Drawing& glyph, Point middle, double size, Colour colour = white);

}  // namespace art
