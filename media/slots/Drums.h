// What reels are made of.
#pragma once

namespace art {

// How much lighter or darker than its own colour a matter is: 1 is white, -1 black. `x` counts from the middle of the reel, and
// every reel is cut from another piece. All stay calmer than any symbol, or those would drown.
using Drum = double(double x, double y, double piece);

namespace drum {
Drum canvas, combs, felt, ice, night, paper, planks, quilt, scales, sheets, silk, stones, tiles, turf, water, wool;
}  // namespace drum

}  // namespace art
