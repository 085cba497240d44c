// The background of each brand.
#pragma once

#include "media/lobby/BrandLook.h"

namespace art {

void festiveNight(cairo_t* c, Scene scene);  // a violet sunburst with drifting star coins

}  // namespace art
