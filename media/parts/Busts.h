// Head and shoulders on a reel's cell.
#pragma once

#include "media/paint/Figure.h"

namespace art {

// Ends whoever is drawn in a bow below, like a bust of marble; draw the outline after that.
void endBelow(Figure& figure, double foot = 131);

// The sleeve of a forearm that rises beside a bust, from its lower edge to the wrist; the hand comes after.
void risingForearm(Figure& figure, Point root, Point wrist, double width, const Hue& sleeve, Colour cuff);

}  // namespace art
