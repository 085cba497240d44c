// Where a table shows a prize: in a bright hall of its own colour, between what its players play with.
#pragma once

#include "media/paint/Gallery.h"

namespace art {

// Draws a game's things at the left of the hall for a `side` of -1, or at its right.
using Props = void (*)(cairo_t* c, double side);
void wheelProps(cairo_t* c, double side);
void cardProps(cairo_t* c, double side);
void diceProps(cairo_t* c, double side);
void dominoProps(cairo_t* c, double side);

void addFeast(Gallery&, Colour cloth, Props);

}  // namespace art
