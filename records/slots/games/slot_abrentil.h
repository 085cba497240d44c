#pragma once

#include "records/slots/ReelPickSpec.h"

namespace slots::abrentil {

extern const ReelPickSpec reelPick;
// Multiples of the whole bet that some free games pay in addition.
inline const std::vector<int> plunder = {2, 3, 5, 5, 10, 20};

}  // namespace slots::abrentil
