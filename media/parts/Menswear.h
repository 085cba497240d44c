// Draws clothes for men who are seen from head to foot. Each piece includes the neck above it and the shoes below.
#pragma once

#include "media/parts/Actor.h"

namespace art {

// A coat down to the ankles. `trim` is the colour along the hem and the collar.
void longCoat(Figure& figure, const Actor& who, const Hue& cloth, Colour trim, double hem = 2.6);

// Dungarees over a checked shirt. `ankles` are in half widths of the face from the neck.
void dungarees(Figure& figure, const Actor& who, const Hue& shirt, Colour checks, const Hue& denim,
               const Line& ankles = {{-1.05, 12.55}, {1.05, 12.55}});

}  // namespace art
