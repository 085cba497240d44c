// A curl of smoke, fog or foam in front of a bust, so that it ends in something.
#pragma once
#include "media/paint/Figure.h"

namespace art {

void wisps(Figure& figure, Point middle, double halfWidth, double high, const Hue& hue, double drift = 0);

constexpr Hue fogWhite{0xffffff, 0xd4ecf0, 0x88b4c4}, powderSmoke{0xffffff, 0xf0dcd0, 0xb08c88};

}  // namespace art
