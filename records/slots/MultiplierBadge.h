// A badge in the corner of a won cell. It shows the multiplier of the current free game.
#pragma once

#include "records/slots/SlotSpec.h"

namespace slots {

inline constexpr Art multiplierBadge{"multiplier_bg", 52, 36};
inline constexpr Caption multiplierOnBadge{.at = {5, 1, 42, 32}, .size = {28}, .side = Side::Centre, .font = "bonusFont"};

}  // namespace slots
