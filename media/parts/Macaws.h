// Macaws: who sit on a branch and have something to say.
#pragma once

#include "media/sculpt/Sculpture.h"

namespace art {

struct Macaw {
    Colour coat, breast;
    Colour near, middle, far;  // of the wings, from the shoulder out
    double lift = 0;           // of the wings, from 0 to 1
    double call = .3;          // how far the beak is open
    double closed = 0;
};
void macaw(Sculpture& sculpture, const Joint& place, double size, const Macaw& look);  // around the place 130 units high, looking left

}  // namespace art
