// The maned head of a dragon of the air, drawn ready; `DragonHead.h` models those with wings, into a sculpture of one's own.
#pragma once
#include "media/paint/Figure.h"

namespace art {

// In profile, on 200 x 200 units: it looks to the right with open jaws, and its neck begins at (80, 110).
void skyDragonHead(Figure& figure, const Hue& hide, double closed = 0);

}  // namespace art
