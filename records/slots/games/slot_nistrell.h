#pragma once

namespace slots::nistrell {

// The spin that wins free games gets one of these for all of them.
inline constexpr int multipliers[] = {2, 2, 3, 3, 5};

}  // namespace slots::nistrell
