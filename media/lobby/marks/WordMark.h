// The word marks of the brands: a name in gold with one small device, and a gleam that runs through it.
#pragma once

#include "media/lobby/BrandLook.h"

namespace art {

constexpr int shimmerFrames = 12;

// `frame` counts through `shimmerFrames`; in the first the word mark is at rest.
void wordMark(cairo_t* c, const BrandLook& brand, Size size, int frame = 0);

}  // namespace art
