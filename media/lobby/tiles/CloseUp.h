// Heroes' heads, seen from near.
#pragma once

#include "media/lobby/heroes/heroes.h"

namespace art {

// Half a face wide is `half`; it looks to the left or to the right.
Drawing closeUp(greeter::Hero& who, Point middle, double half, bool left);

}  // namespace art
