// Skins that are not fur: scales of fish, snakes and dragons, thick leather, spots.
#pragma once
#include "media/paint/Shape.h"

namespace art {

// Rows of overlapping scales, as details of a painted shape. `turn` points from the head to the tail.
Draw scales(P from, P to, double size, double turn, std::function<C(P)> colour);

// Thick wrinkled skin: a net of faint furrows. With a little bump in the matter it becomes relief.
Draw leather(P from, P to, double cell, C furrow, double strength = .25, int seed = 3);

Draw spots(int count, P from, P to, double smallest, double largest, C colour, int seed = 5);

}  // namespace art
