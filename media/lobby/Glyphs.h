// White signs for buttons, drawn around their middle; `size` is the way from there to the edge.
#pragma once

#include "media/paint/Studio.h"

namespace lobby {

using namespace art;

using Glyph = void(cairo_t* c, P middle, double size);

Glyph backGlyph;   // an arrow that bends to the left
Glyph keyGlyph;
Glyph doorGlyph;
Glyph crossGlyph;
Glyph gearGlyph;

}  // namespace lobby
