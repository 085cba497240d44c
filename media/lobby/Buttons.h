// The buttons of logins, lobbies and games. Each picture leaves room for the button's shadow.
#pragma once

#include "media/lobby/BrandLook.h"
#include "media/parts/Buttons.h"
#include "media/parts/Glyphs.h"
#include "media/paint/Words.h"

namespace art {

// Buttons on which the client writes words. The lit button is one that is switched on. The start button is darker in
// its middle, behind its words. The play button has a sign at its right.
void bareButton(cairo_t* c, const BrandLook& brand, const Hue& hue, bool pressed, double corner, Size size);
void litButton(cairo_t* c, const BrandLook& brand, const Hue& hue, bool pressed, Size size);
void startButton(cairo_t* c, const BrandLook& brand, bool pressed, Size size);
void playButton(cairo_t* c, const BrandLook& brand, bool pressed, Size size);

void wideButton(cairo_t* c, const BrandLook& brand, const Drawing& glyph, const Hue& hue, bool pressed, Size size);
void roundButton(cairo_t* c, const BrandLook& brand, const Drawing& glyph, const Hue& hue, bool pressed, Size size);
void pageArrow(cairo_t* c, const BrandLook& brand, bool pressed, Size size, double turn = 0);  // `turn` 0: to the right

// Writes the words in two lines if they would be too small in one.
void wordsWithin(cairo_t* c, const Words& words, const Area& room, double size, const Ink& ink);

}  // namespace art
