// Shells that wind outwards from their navel: snails, nautiluses.
#pragma once

#include "media/sculpt/Sculpture.h"

namespace art {

struct SpiralShell {
    Vec navel;
    double radius;      // to the middle of the last winding, which is two thirds as thick
    double end;         // its mouth, clockwise from the left
    Colour colour;
    int pieces = 13;
};
Mass& spiralShell(Sculpture& sculpture, const SpiralShell& shell);

}  // namespace art
