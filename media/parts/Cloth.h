// Draws ribbons, bows, ruffles and folds.
#pragma once
#include "media/paint/Figure.h"

namespace art {

void ribbon(Figure& figure, const Line& line, double width, Colour colour);
void bow(Figure& figure, Point knot, double size, Colour colour, double flutter = 0);
void ruffle(Figure& figure, const Line& line, double depth, Colour colour);  // the ruffle hangs from the line

// Folds that fall from one point: light and dark streaks, as details of a painted shape.
Drawing folds(Point from, double spread, double length, int count, Colour shadow, Colour light);

}  // namespace art
