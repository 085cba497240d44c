// The devices in the word marks of the stacked lobbies.
#pragma once

#include "media/lobby/marks/Lettering.h"

namespace art::trinket {

using Device = void(Figure&, const Word&);

Device bulbs, pearlForO, thistleOnT, steppedFan, lantern, fullBrush, kiteTails, facets, ribbonBelow, satinBow;

}  // namespace art::trinket
