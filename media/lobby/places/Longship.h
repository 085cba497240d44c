// A raiders' ship under sail with its crew, coming towards us, and the shields that they carry.
#pragma once

#include "media/paint/Figure.h"

namespace art {

// Some 260 wide and 400 high; `foot` is where its stem cuts the water.
void longship(Layer& picture, Point foot, double size, bool toLeft, const Hue& stripe);
void roundShield(Figure& figure, Point middle, double radius, int kind);  // red, blue, golden

}  // namespace art
