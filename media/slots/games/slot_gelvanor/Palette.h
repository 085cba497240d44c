// Colours, light and ornaments that the pictures of the sailors' gear share.
#pragma once
#include "media/paint/Figure.h"
#include "media/parts/Gems.h"

namespace art::slot_gelvanor {

const Colour azure = 0x23b4e0, deepSea = 0x0c4a8c, chalk = 0xfff8ea, clay = 0xc85a24, ink = 0x1c1020;

// Bright sun; the sea throws its blue back from below.
Light seaLight();

// The eye that ships carry at the bow. `open` 1 looks, 0 sleeps.
void paintedEye(Figure& figure, Point centre, double halfWidth, double open = 1);

}  // namespace art::slot_gelvanor
