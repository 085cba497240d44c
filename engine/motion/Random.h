// Random numbers for effects, such as the flight of a spark. They never decide a game: the server does. The same seed
// repeats a whole run.
#pragma once

#include <cstdint>

void seedRandom(std::uint64_t seed);
double randomUnit();         // from 0 to below 1
int randomBelow(int limit);  // 0 to limit - 1
