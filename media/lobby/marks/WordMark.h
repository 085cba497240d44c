// The logos ("word marks") of the brands: a name in gold with one small picture, and a gleam that runs through the
// letters.
#pragma once

#include "media/lobby/BrandLook.h"

namespace art {

constexpr int shimmerFrames = 12;

// `frame` goes from 0 to `shimmerFrames` - 1. In the first frame there is no gleam.
void wordMark(cairo_t* c, const BrandLook& brand, Size size, int frame = 0);

}  // namespace art
