// The devices in the word marks of the lobbies of tiles.
#pragma once

#include "media/lobby/marks/Trinkets.h"

namespace art::device {

trinket::Device lotus, palmFan, trails, crag, prow, lightning, reed, doorRing, feathers, owlEye, snowflake, iceSlab;

}  // namespace art::device
