// Draws tiled roofs with upturned ends, the paper lamps that hang from them, and boughs in bloom.
#pragma once

#include "media/paint/Figure.h"

namespace art {

// `eaves` is the middle of the roof's lower edge
void tiledRoof(Figure& figure, Point eaves, double halfWidth, double height, Colour tiles);
void paperLamp(Figure& figure, Point middle, double radius, Colour paper, bool lit);
void bloomingBough(Figure& figure, const Line& bough, double thickness, double bloom, Colour petals);

}  // namespace art
