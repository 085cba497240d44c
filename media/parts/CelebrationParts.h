// Drawings that the win celebrations of several games share: dark shapes before a light, and flat flowers that whirl.
#pragma once
#include "media/paint/Shape.h"

namespace art {

// Draws a thing against the light. `dark` covers the thing's own colours as far as it is opaque. The edge that faces
// `towards` is bright.
void backlit(cairo_t* scene, const Drawing& thing, const Paint& dark, Colour edge, Point towards);

// An open flower around 0, 0. `full` is half the width of a petal, as a share of its length.
Drawing flatFlower(int petals, double radius, double full, const Tones& fromHeart, Colour heart);

}  // namespace art
