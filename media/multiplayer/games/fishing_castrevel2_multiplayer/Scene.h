// The hall in which the fish swim, and the cannons that shoot at them.
#pragma once

#include "media/paint/Figure.h"
#include "media/paint/Gallery.h"

namespace art::fishing_castrevel2_multiplayer {

void hall(cairo_t*);  // drawn on a field of 960 x 640 units
void cannonBarrel(Figure&, int size);  // `size` is 1 to 4; the barrel points to the right on 150 x 90 units
void castNet(Figure&);  // drawn on a field of 128 x 128 units
void addGuns(Gallery&);
void addLights(Gallery&);  // lights that wander through the hall, and things that hang there

}  // namespace art::fishing_castrevel2_multiplayer
