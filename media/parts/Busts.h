// Helpers to draw a symbol of the reels that shows a person's head and shoulders.
#pragma once

#include "media/paint/Figure.h"

namespace art {

// Cuts the figure off along a curve above `foot`, like a marble bust. Draw the outline afterwards.
void endBelow(Figure& figure, double foot = 131);

// The sleeve of a raised forearm beside a bust, from the lower edge to the wrist. Draw the hand afterwards.
void risingForearm(Figure& figure, Point root, Point wrist, double width, const Hue& sleeve, Colour cuff);

}  // namespace art
