#pragma once

#include "records/slots/SlotSpec.h"

namespace slots::talmerosk {

// The tug, a second wild.
inline constexpr Name tug = "W2";
inline constexpr int  tugMultipliers[] = {2, 3, 4, 5};
inline constexpr Art  tugBadge{"X#", 50, 132};  // as high as a cell

}  // namespace slots::talmerosk
