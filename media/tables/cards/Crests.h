// Embroidered crests in relief, for the fields of card tables. Each fills 100 x 100 units.
#pragma once

#include "media/paint/Figure.h"

namespace art::crest {

void laurelAndSword(Figure&);
void crownAndKey(Figure&);
void scales(Figure&);

}  // namespace art::crest

namespace art {

// Embroiders a crest around `middle`, `size` wide and high.
void stitch(cairo_t* c, void (*crest)(Figure&), Point middle, double size, double strength = 1);

}  // namespace art
