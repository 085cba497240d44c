// Who keeps the player company in the corner of a cloth. All reach 50 units from their middle.
#pragma once

#include "media/parts/Cats.h"

namespace art::roulette {

// Upright, a bow at its neck and one paw on a chip.
void sittingCat(cairo_t* c, const Cat& head, const Hue& bow);

}  // namespace art::roulette
