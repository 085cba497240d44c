// What is worth winning, in space: cups, and stones in their mounts.
#pragma once

#include "media/sculpt/Sculpture.h"

namespace art {

// What was polished on the lathe mirrors a room with two windows, as a `pattern`.
Colour burnished(Vec place, Colour metal);

void jewel(Sculpture& sculpture, const Joint& joint, Vec at, double radius, Colour stone, Colour mount);  // faces the joint's z

struct Trophy {
    Joint foot;   // the middle of its plinth's lower edge
    double size;  // 100 is its height, in units
    Colour metal;
    double slender = 1;
};
Mass& trophy(Sculpture& sculpture, const Trophy& trophy, Colour plinth);  // the plinth, for a pattern

}  // namespace art
