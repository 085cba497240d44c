// A city's towers by night, two rows of them in the haze of its own light.
#pragma once

#include "media/paint/Layer.h"

namespace art {

void nightTowers(Layer& picture, double street);  // `street` is the height at which the towers end

}  // namespace art
