// The small pictures ("devices") in the logos of brands with a lobby for Chinese players.
#pragma once

#include "media/lobby/marks/Trinkets.h"

namespace art::crest {

trinket::Device drum, moonInU, twoWings, signBoard, neonTubes;

}  // namespace art::crest
