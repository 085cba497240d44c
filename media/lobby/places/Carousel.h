// A merry-go-round, lit from inside; its horses run to the right.
#pragma once

#include "media/paint/Layer.h"

namespace art {

void carousel(Layer& picture, Point foot, double half);  // `half` of its floor's width; it is 1.4 times as high

}  // namespace art
