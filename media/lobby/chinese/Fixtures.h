// Small parts of the lobbies for Chinese players: buttons and titles with words, switches, and the banner of a login.
#pragma once

#include "media/lobby/BrandLook.h"
#include "media/paint/Words.h"

namespace art::fixture {

void caption(cairo_t* c, const Words&, const Area& room, double anchor = .5);  // pale words, for a dark background
void heading(cairo_t* c, const BrandLook&, const Words&, const Area& at);      // words on a ribbon
void worded(cairo_t* c, const BrandLook&, const Words&, const Hue&, bool pressed, Size, const Drawing* glyph = nullptr);
void toggle(cairo_t* c, const BrandLook&, const Words&, bool on, Size);
void banner(cairo_t* c, const BrandLook&, Size);  // the brand's logo, with room for a form below it
void overWords(cairo_t* c, const Words&, Size, const std::function<void(cairo_t*, Size)>& picture);

void megaphone(cairo_t* c, Size);
void reconnectTag(cairo_t* c, const Words&, Size);
void chosenRing(cairo_t* c, Size);

// White signs, drawn from -1 to 1.
extern const Drawing headset, pencil, tick, backspace;
Drawing fourTiles(double phase);  // four tiles that grow and shrink in turn; `phase` goes from 0 to 1

}  // namespace art::fixture
