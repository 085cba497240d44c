#pragma once

namespace slots::nistrell {

// Each spin that wins free games gets one of these multipliers for all of its free games.
inline constexpr int multipliers[] = {2, 2, 3, 3, 5};

}  // namespace slots::nistrell
