// The materials that the backgrounds of reels can show, such as silk or stones.
#pragma once

namespace art {

// How much lighter or darker than its own colour a material is at a point: 1 is white, -1 black. `x` counts from the
// middle of the reel, and `piece` differs from reel to reel. Contrasts are weak, so that the symbols stand out.
using ReelMaterial = double(double x, double y, double piece);

namespace reelMaterial {
ReelMaterial canvas, combs, felt, ice, night, paper, planks, quilt, scales, sheets, silk, stones, tiles, turf, water, wool;
}  // namespace reelMaterial

}  // namespace art
