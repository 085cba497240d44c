#pragma once

#include "records/slots/ReelPickSpec.h"

namespace slots::abrentil {

extern const ReelPickSpec reelPick;
inline const std::vector<int> plunder = {2, 3, 5, 5, 10, 20};  // times the whole bet, after some free games

}  // namespace slots::abrentil
