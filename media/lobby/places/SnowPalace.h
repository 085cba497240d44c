// The snow that the palace's queen throws.
#pragma once

#include "media/paint/Shape.h"

namespace art {

// Snow that is blown along `path`, and spreads as it flies.
void blizzard(Layer& picture, const Line& path);

}  // namespace art
