// A raiders' ship under sail with its crew, coming towards us.
#pragma once

#include "media/paint/Layer.h"

namespace art {

// Some 260 wide and 400 high; `foot` is where its stem cuts the water.
void longship(Layer& picture, Point foot, double size, bool toLeft, const Hue& stripe);

}  // namespace art
