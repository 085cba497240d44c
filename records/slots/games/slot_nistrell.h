#pragma once

namespace slots::nistrell {

inline constexpr int multipliers[] = {2, 2, 3, 3, 5};  // the spin that wins free games draws one for all of them

}  // namespace slots::nistrell
