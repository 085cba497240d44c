// What the sailors' gear shares.
#pragma once
#include "media/parts/Gems.h"
#include "media/paint/Matter.h"
#include "media/paint/Shape.h"

namespace art::gelvanor {

const C azure = hex(0x23b4e0), deepSea = hex(0x0c4a8c), chalk = hex(0xfff8ea), clay = hex(0xc85a24), ink = hex(0x1c1020), white = hex(0xffffff);

// Bright sun; the sea throws its blue back from below.
Light seaLight();

// The eye that ships carry at the bow. `open` 1 looks, 0 sleeps.
void paintedEye(Figure& figure, P centre, double halfWidth, double open = 1);

}  // namespace art::gelvanor
