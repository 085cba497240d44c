// Blurs a picture as if it moved fast.
#pragma once

#include "media/paint/Layer.h"

namespace art {

// Blurs a picture vertically, over `distance`. Bright pixels count more than the dark lines between them, and keep
// their colour, as in a photograph of moving lights.
Layer smear(const Layer& still, double distance);

}  // namespace art
