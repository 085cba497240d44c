// Blurs a picture as if it rushed past.
#pragma once

#include "media/paint/Layer.h"

namespace art {

// Smears a picture vertically, over the distance `way`. Bright pixels count more than the dark lines between them, and
// keep their colour, as in a photograph of moving lights.
Layer smear(const Layer& still, double way);

}  // namespace art
