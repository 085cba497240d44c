// The small pictures ("devices") in the logos of brands with a lobby of tiles.
#pragma once

#include "media/lobby/marks/WalletDevices.h"

namespace art::device {

device::Device lotus, palmFan, trails, crag, prow, lightning, reed, doorRing, feathers, owlEye, snowflake, iceSlab;

}  // namespace art::device
