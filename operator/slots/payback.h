// What a slot's players get back of their bets, found by playing its real rules. Jackpots come on top.
#pragma once

#include "records/slots/SlotSpec.h"

#include <optional>

namespace standin {
inline constexpr double leastReturn = 92, mostReturn = 97;  // per cent

double returnOf(const slots::SlotSpec&, int draws);  // with levels: at the one that lies farthest from the middle

// The record's two numbers that bring it near the middle of these; nothing where no pair does.
std::optional<slots::Payback> balanced(const slots::SlotSpec&, int draws);
}  // namespace standin
