// Colours, light and ornaments that this slot's pictures share.
#pragma once
#include "media/paint/Figure.h"
#include "media/parts/Gems.h"

namespace art::slot_gelvanor {

const Colour azure = 0x23b4e0, deepSea = 0x0c4a8c, chalk = 0xfff8ea, clay = 0xc85a24, ink = 0x1c1020;

// Bright sunlight from above, and blue light that the sea reflects from below.
Light seaLight();

// The eye that is painted on a ship's bow. `open` is 1 for an open eye, 0 for a closed one.
void paintedEye(Figure& figure, Point centre, double halfWidth, double open = 1);

}  // namespace art::slot_gelvanor
