// What the fish swim through, and what shoots at them.
#pragma once

#include "media/paint/Figure.h"
#include "media/paint/Gallery.h"

namespace art::fishing_castrevel2_multiplayer {

void hall(cairo_t*);  // on 960 x 640 units
void cannonBarrel(Figure&, int size);  // from 1 to 4, pointing to the right in a field of 150 x 90
void castNet(Figure&);  // in a field of 128 x 128
void addGuns(Gallery&);
void addLights(Gallery&);  // lights that wander through the hall, and things that hang there

}  // namespace art::fishing_castrevel2_multiplayer
