// Pictures of dominoes: ivory, with red and black pips and a brass pin.
#pragma once

#include "media/paint/Figure.h"
#include "media/paint/Gallery.h"
#include "rules/domino/Tile.h"

namespace art {

// Draws an upright domino around `middle`. `width` includes the shadow.
void domino(cairo_t* c, Point middle, double width, rules::domino::Tile, double turn = 0);
void dominoBack(cairo_t* c, Point middle, double width, const Hue& hue, double turn = 0);

// Adds the pictures of all faces and of the back.
void addDominoes(Gallery& gallery, const Hue& back);

}  // namespace art
