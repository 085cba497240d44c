// Quillomar, the giant manta with stars on her back.
#pragma once
#include "media/paint/Figure.h"

namespace art {

void quillomar(Figure& figure, double phase);  // as large as a symbol; its light is the caller's

// A star with a soft halo, as on her back.
void glowingStar(Figure& figure, Point at, double size, Colour colour = 0x54f0e0);

}  // namespace art
