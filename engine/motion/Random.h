// Chance for what is only shown, such as the flight of a spark: the server decides what is won. The same seed repeats a
// whole run.
#pragma once

#include <cstdint>

void seedRandom(std::uint64_t seed);
double randomUnit();         // 0 up to, not including, 1
int randomBelow(int limit);  // 0 to limit - 1
