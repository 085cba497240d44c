// Tells the multiplier of a free game in the corner of a won cell.
#pragma once

#include "records/slots/SlotSpec.h"

namespace slots {

inline constexpr Art multiplierBadge{"multiplier_bg", 62, 44};
inline constexpr Caption multiplierOnBadge{.at = {6, 2, 50, 38}, .size = {34}, .side = Side::Centre, .font = "bonusFont"};

}  // namespace slots
