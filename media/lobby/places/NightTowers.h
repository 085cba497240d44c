// Two rows of a city's towers at night, in the haze of the city's light.
#pragma once

#include "media/paint/Layer.h"

namespace art {

void nightTowers(Layer& picture, double street);  // `street` is the height of the towers' feet

}  // namespace art
