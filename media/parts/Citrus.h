// Draws citrus fruit, whole and in slices.
#pragma once

#include "media/paint/Figure.h"

namespace art {

void orange(Figure& figure, Point centre, double radius);
void citrusSlice(Figure& figure, Point centre, double radius, Colour peel, Colour flesh, double turn = 0);

}  // namespace art
