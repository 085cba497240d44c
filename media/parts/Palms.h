// Draws palms of any height.
#pragma once

#include "media/paint/Figure.h"

namespace art {

// `lean` says how far the crown stands to the side of the foot
void palm(Figure& figure, Point foot, double height, double lean);

}  // namespace art
