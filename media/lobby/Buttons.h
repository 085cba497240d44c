// The buttons of logins, lobbies and games, each with room for its shadow.
#pragma once

#include "media/lobby/BrandLook.h"
#include "media/parts/Buttons.h"
#include "media/parts/Glyphs.h"
#include "media/paint/Words.h"

namespace art {

// The client writes on these; the second is the brightest, but for the place of its words, the third has a sign at its right.
void bareButton(cairo_t* c, const BrandLook& brand, const Hue& hue, bool pressed, double corner, Size size);
void startButton(cairo_t* c, const BrandLook& brand, bool pressed, Size size);
void playButton(cairo_t* c, const BrandLook& brand, bool pressed, Size size);

void wideButton(cairo_t* c, const BrandLook& brand, const Drawing& glyph, const Hue& hue, bool pressed, Size size);
void roundButton(cairo_t* c, const BrandLook& brand, const Drawing& glyph, const Hue& hue, bool pressed, Size size);
void pageArrow(cairo_t* c, const BrandLook& brand, bool pressed, Size size, double turn = 0);  // from pointing right

// In two lines where one would be too small.
void wordsWithin(cairo_t* c, const Words& words, const Area& room, double size, const Ink& ink);

}  // namespace art
