// Mouths cut into modelled bodies.
#pragma once

#include "media/sculpt/Sculpture.h"

namespace art {

// Wide open with joy, its upper edge through `at`; `half` is half its width. Whatever else the body has must be there before.
void laughingMouth(Sculpture& sculpture, Mass& body, const Joint& face, Point at, double half, double open = 1);

}  // namespace art
