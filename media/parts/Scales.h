// Draws skins without fur: scales of fish, snakes and dragons, thick leather, spots.
#pragma once
#include "media/paint/Figure.h"

namespace art {

// Rows of overlapping scales, as details of a painted shape. `turn` is the direction from the head to the tail.
Drawing scales(Point from, Point to, double size, double turn, std::function<Colour(Point)> colour);

// Thick wrinkled skin: a net of faint furrows. Use a material with some `bump`, which turns the furrows into relief.
Drawing leather(Point from, Point to, double cell, Colour furrow, double strength = .25, int seed = 3);

Drawing spots(int count, Point from, Point to, double smallest, double largest, Colour colour, int seed = 5);

}  // namespace art
