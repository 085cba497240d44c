// A ship's rail in front of a bust, so that it ends in something.
#pragma once
#include "media/paint/Figure.h"

namespace art {

void railing(Figure& figure, Point middle, double halfWidth);  // what is below it goes

}  // namespace art
