// What men wear who are seen whole. Each piece comes with the neck above it and the shoes below.
#pragma once

#include "media/parts/Actor.h"

namespace art {

// Down to the ankles; `trim` runs around its hem and along the collar.
void longCoat(Figure& figure, const Actor& who, const Hue& cloth, Colour trim, double hem = 2.6);

// Over a checked shirt.
void dungarees(Figure& figure, const Actor& who, const Hue& shirt, Colour checks, const Hue& denim);

}  // namespace art
