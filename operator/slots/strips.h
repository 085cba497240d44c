// What is on the reels. One rule for all games: as many wilds as possible, and as many cheap symbols as it takes to
// bring what players get back to the share that the operator gives.
#pragma once

#include "records/slots/SlotSpec.h"

#include <array>
#include <vector>

namespace standin {
// How often each of the record's symbols is on each strip.
using SymbolCounts = std::array<std::vector<int>, 5>;

SymbolCounts balancedCounts(const slots::SlotSpec& spec);

// What comes back of each unit staked, free games included; jackpots come on top.
double expectedReturn(const slots::SlotSpec& spec, const SymbolCounts& counts);

// Equal symbols never touch, and no window shows two wilds or scatters of one strip. The same seed, the same strips.
std::array<std::vector<int>, 5> shuffledStrips(const slots::SlotSpec& spec, const SymbolCounts& counts, unsigned seed);
}  // namespace standin
