// Raiders: their ships and their shields.
#pragma once

#include "media/paint/Figure.h"

namespace art {

void roundShield(Figure& figure, Point middle, double radius, int kind);  // red, blue, golden

// Under sail with its crew, coming towards us, some 260 wide and 400 high; `foot` is where its stem cuts the water.
void longship(Layer& picture, Point foot, double size, bool toLeft, const Hue& stripe);

}  // namespace art
