// Who keeps the player company in the corner of a cloth. All reach 50 units aside and down from their middle, and 112 up.
#pragma once

#include "media/parts/Cats.h"

namespace art::roulette {

constexpr Point catsHead{9, -33};

// A croupier on its hind legs, in a waistcoat. `treasure` is what its raised paw holds up, around 0, 0.
void croupierCat(cairo_t* c, const Cat& head, const Hue& waistcoat, const Drawing& treasure);

// The ball, as it flies from a paw.
void tossedBall(cairo_t* c);

}  // namespace art::roulette
