// Chance in what is shown, never in what is decided. One seed repeats a whole run.
#pragma once

#include <cstdint>

void seedRandom(std::uint64_t seed);
double randomUnit();         // 0 up to, not including, 1
int randomBelow(int limit);  // 0 to limit - 1
