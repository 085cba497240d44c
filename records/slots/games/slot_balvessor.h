#pragma once

#include "records/slots/Act.h"
#include "records/slots/WildReelsSpec.h"

namespace slots::balvessor {

extern const WildReelsSpec respinWilds;
extern const Acts          lordWins;

inline constexpr Name respinType = "respin";
inline constexpr int  respins = 3;
inline constexpr int  multipliers[] = {2, 2, 2, 3, 3, 5};  // each ordinary free game draws one

}  // namespace slots::balvessor
