// The devices in the word marks of the Chinese lobbies.
#pragma once

#include "media/lobby/marks/Trinkets.h"

namespace art::crest {

trinket::Device drum, moonInU, twoWings, signBoard, neonTubes;

}  // namespace art::crest
