// What the places where wins are celebrated have in common: dark things before a light, and flat flowers that whirl in it.
#pragma once
#include "media/paint/Shape.h"

namespace art {

// `dark` covers its own colours as far as it is opaque; the edge towards the light is bright.
void backlit(cairo_t* scene, const Drawing& thing, const Paint& dark, Colour edge, Point towards);

// Open, around 0, 0. `full` is half the width of a petal, as a share of its length.
Drawing flatFlower(int petals, double radius, double full, const Tones& fromHeart, Colour heart);

}  // namespace art
