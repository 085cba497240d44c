// The snow that the palace's queen throws.
#pragma once

#include "media/paint/Shape.h"

namespace art {

// A breath of snow that loosens along its `way`.
void blizzard(Layer& picture, const Line& way);

}  // namespace art
