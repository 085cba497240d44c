// What is embroidered on the fields of card tables, in relief. All fill 100 x 100.
#pragma once

#include "media/paint/Figure.h"

namespace art::crest {

void laurelAndSword(Figure&);
void crownAndKey(Figure&);
void scales(Figure&);

}  // namespace art::crest

namespace art {

// Embroiders a crest, `size` wide and high, around `middle`.
void stitch(cairo_t* c, void (*crest)(Figure&), Point middle, double size, double strength = 1);

}  // namespace art
