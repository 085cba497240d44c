// Figures that stand in the corner of a roulette's cloth. Each reaches 50 units to the sides and down from its middle,
// and 112 up.
#pragma once

#include "media/parts/Cats.h"

namespace art::roulette {

constexpr Point catsHead{9, -33};

// A cat on its hind legs, in a waistcoat. `treasure` draws the thing in the raised paw, around 0, 0.
void croupierCat(cairo_t* c, const Cat& head, const Hue& waistcoat, const Drawing& treasure);

// The ball after a paw has thrown it.
void tossedBall(cairo_t* c);

}  // namespace art::roulette
