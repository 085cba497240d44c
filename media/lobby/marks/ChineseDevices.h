// The small pictures ("devices") in the logos of brands with a lobby for Chinese players.
#pragma once

#include "media/lobby/marks/WalletDevices.h"

namespace art::device {

device::Device drum, moonInU, twoWings, signBoard, neonTubes;

}  // namespace art::device
