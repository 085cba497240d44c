// The palace, and what its queen throws.
#pragma once

#include "media/paint/Shape.h"

namespace art {

// Its towers stand on both sides of the way in, their windows alight.
void icePalace(Layer& picture);

// A breath of snow that loosens along its way.
void blizzard(Layer& picture, const Line& way);

}  // namespace art
