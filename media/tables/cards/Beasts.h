// The heads of the dragon and the tiger, both looking to the right, their necks fading at the lower edge.
#pragma once

#include "media/paint/Figure.h"

namespace art {

constexpr Size beastSize{200, 200};

void dragonBust(cairo_t* c);
void tigerBust(cairo_t* c);

}  // namespace art
