// Head and shoulders on a reel's cell.
#pragma once

#include "media/paint/Figure.h"

namespace art {

// Cuts the figure off along a curve above `foot`, like a marble bust; draw the outline after that.
void endBelow(Figure& figure, double foot = 131);

// The sleeve of a forearm that rises beside a bust, from its lower edge to the wrist; the hand comes after.
void risingForearm(Figure& figure, Point root, Point wrist, double width, const Hue& sleeve, Colour cuff);

}  // namespace art
