// The small pictures ("devices") in the logos of brands with a lobby of wallets.
#pragma once

#include "media/lobby/marks/Lettering.h"

namespace art::device {

using Device = void(Figure&, const Word&);

Device bulbs, pearlForO, thistleOnT, steppedFan, lantern, fullBrush, kiteTails, facets, ribbonBelow, satinBow;
Device mirror, leafOnC, waveThrough, obeliskForI, crestOnQ;

}  // namespace art::device
