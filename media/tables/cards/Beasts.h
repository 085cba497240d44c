// The heads of the dragon and the tiger. Both look to the right, and their necks fade out at the lower edge.
#pragma once

#include "media/tables/TablePerson.h"

namespace art {

constexpr Size beastSize{200, 200};

void dragonBust(cairo_t* c);
void tigerBust(cairo_t* c);

// The beast after a win, when it rears up with its weapon, or after a loss. With a `foot` above 0, the neck is cut off
// straight at that height.
Drawing dragonIn(Luck luck, double foot = 0);
Drawing tigerIn(Luck luck, double foot = 0);
Point onBeast(Luck luck, Point atRest);  // where a point of the resting head lies when the head has moved

}  // namespace art
