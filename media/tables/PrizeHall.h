// The scenery in which a table shows a prize: a bright hall in the table's colour, with the things of its game at both
// sides.
#pragma once

#include "media/paint/Gallery.h"

namespace art {

// Draws the game's things: at the left of the hall if `side` is -1, otherwise at the right.
using Props = void (*)(cairo_t* c, double side);
void wheelProps(cairo_t* c, double side);
void cardProps(cairo_t* c, double side);
void diceProps(cairo_t* c, double side);
void dominoProps(cairo_t* c, double side);

void addPrizeHall(Gallery&, Colour cloth, Props);

}  // namespace art
