// The heads of the dragon and the tiger, both looking to the right, their necks fading at the lower edge.
#pragma once

#include "media/tables/Croupier.h"

namespace art {

constexpr Size beastSize{200, 200};

void dragonBust(cairo_t* c);
void tigerBust(cairo_t* c);

// Rearing up with its weapon, or struck by the other beast. A `foot` above 0 is where the neck is cut off straight.
Drawing dragonIn(Luck luck, double foot = 0);
Drawing tigerIn(Luck luck, double foot = 0);
Point onBeast(Luck luck, Point atRest);  // where a place on the beast's head has moved to

}  // namespace art
