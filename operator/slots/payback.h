// What a slot's players get back of their bets, found by playing its real rules. Jackpots come on top.
#pragma once

#include "records/slots/SlotSpec.h"

#include <optional>

namespace standin {
inline constexpr double leastReturn = 92, mostReturn = 97;  // per cent

// In a game with levels, the return of the level that lies farthest from the middle of these limits.
double returnOf(const slots::SlotSpec&, int draws);

// The two numbers of the record's `payback` that bring the return near the middle; nothing where no pair does.
std::optional<slots::Payback> balanced(const slots::SlotSpec&, int draws);
}  // namespace standin
