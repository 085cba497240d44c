// The word marks of the tile lobbies: a name in gold with one small device, and a gleam that runs through it.
#pragma once

#include "media/lobby/Brand.h"

namespace lobby {

using namespace art;

constexpr int shimmerFrames = 12;

Layer wordMark(const Brand& brand, Size size = {480, 170}, int frame = 0);   // the first frame is at rest
std::vector<Layer> shimmer(const Brand& brand, Size size = {480, 170});      // all frames, in the time of two

}  // namespace lobby
