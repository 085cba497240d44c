// Ribbons, bows, ruffles and folds.
#pragma once
#include "media/paint/Matter.h"
#include "media/paint/Shape.h"

namespace art {

void ribbon(Figure& figure, const std::vector<P>& line, double width, C colour);
void bow(Figure& figure, P knot, double size, C colour, double flutter = 0);
void ruffle(Figure& figure, const std::vector<Node>& line, double depth, C colour);  // hangs from the line

// Folds that fall from one point or line: light and dark streaks, as details of a painted shape.
Draw folds(P from, double spread, double length, int count, C shadow, C light);

}  // namespace art
