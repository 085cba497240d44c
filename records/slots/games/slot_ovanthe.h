#pragma once

#include "records/slots/SlotSpec.h"

namespace slots::ovanthe {

inline constexpr Name windingKey = "W2";
inline constexpr int  multipliers[] = {2, 2, 3, 3, 5, 10};  // each free game gets one of these for lines with a key

}  // namespace slots::ovanthe
