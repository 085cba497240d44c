// Palms, from saplings to the tall ones that bend towards water.
#pragma once

#include "media/paint/Figure.h"

namespace art {

void palm(Figure& figure, Point foot, double height, double lean);  // `lean`: how far its crown stands aside

}  // namespace art
