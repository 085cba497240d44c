// A merry-go-round that is lit from inside; its horses run to the right.
#pragma once

#include "media/paint/Layer.h"

namespace art {

// `half` is half the floor's width; the carousel is 1.4 times as high.
void carousel(Layer& picture, Point foot, double half);

}  // namespace art
