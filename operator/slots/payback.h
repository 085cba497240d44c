// Measures how much of their bets a slot's players get back, by playing many draws. Jackpots are not included.
#pragma once

#include "records/slots/SlotSpec.h"

#include <optional>

namespace standin {
inline constexpr double leastReturn = 92, mostReturn = 97;  // per cent

// The return in per cent. In a game with levels, that of the level which is farthest from the middle of these limits.
double returnOf(const slots::SlotSpec&, int draws);

// Finds the two numbers for the record's `payback` with which the return is near the middle. Returns nothing if there
// are none.
std::optional<slots::Payback> findPayback(const slots::SlotSpec&, int draws);
}  // namespace standin
