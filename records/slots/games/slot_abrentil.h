#pragma once

#include "records/slots/ReelPickSpec.h"

namespace slots::abrentil {

extern const ReelPickSpec reelPick;
// Half of all series of free games end with a payout of one of these multiples of the whole bet.
inline const std::vector<int> plunder = {2, 3, 5, 5, 10, 20};

}  // namespace slots::abrentil
