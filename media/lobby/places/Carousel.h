// A merry-go-round that is lit from inside; its horses run to the right.
#pragma once

#include "media/paint/Layer.h"

namespace art {

// `half` is half the floor's width. The carousel's height is about 1.4 times `half`.
void carousel(Layer& picture, Point foot, double half);

}  // namespace art
