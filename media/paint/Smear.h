// A picture that rushes by.
#pragma once

#include "media/paint/Layer.h"

namespace art {

// Smears a picture up and down, over `way` in all. Light smears, not paint: bright pixels count more than the dark lines
// between them, and keep their colour.
Layer smear(const Layer& still, double way);

}  // namespace art
