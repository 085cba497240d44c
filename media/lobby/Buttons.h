// The lobby's buttons, each with room for its shadow.
#pragma once

#include "media/lobby/BrandLook.h"
#include "media/parts/Buttons.h"
#include "media/parts/Glyphs.h"

namespace art {

void textButton(cairo_t* c, const std::string& text, const Hue& hue, State state, Size size);  // no text: the bare skin
void wideButton(cairo_t* c, const Drawing& glyph, const Hue& hue, State state, Size size);
void roundButton(cairo_t* c, const Drawing& glyph, const Hue& hue, State state, Size size);
void pageArrow(cairo_t* c, const BrandLook& brand, State state, Size size);  // points right

}  // namespace art
