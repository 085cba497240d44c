// The raiders' ships and their shields.
#pragma once

#include "media/paint/Figure.h"

namespace art {

void roundShield(Figure& figure, Point middle, double radius, int kind);  // `kind` 0 is red, 1 blue, 2 golden

// A ship under sail with its crew, which comes towards the viewer. It is about 290 wide and 400 high. `foot` is the
// place where its bow touches the water.
void longship(Layer& picture, Point foot, double size, bool toLeft, const Hue& stripe);

}  // namespace art
