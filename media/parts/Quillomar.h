// Draws Quillomar, a giant manta with stars on her back.
#pragma once
#include "media/paint/Figure.h"

namespace art {

void quillomar(Figure& figure, double phase);  // as large as a symbol on the reels; the caller adds light around her

// A star with a soft halo, like those on Quillomar's back.
void glowingStar(Figure& figure, Point at, double size, Colour colour = 0x54f0e0);

}  // namespace art
