// The devices in the word marks of brands with a Chinese lobby.
#pragma once

#include "media/lobby/marks/Trinkets.h"

namespace art::crest {

trinket::Device drum, moonInU, twoWings, signBoard, neonTubes;

}  // namespace art::crest
