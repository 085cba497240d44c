/*
 * Advances one shared state by a fixed step and mixes its bits into each number.
 */
#include "engine/motion/Random.h"

namespace {
std::uint64_t state = 1;

std::uint64_t next() {
    std::uint64_t z = state += 0x9e3779b97f4a7c15;
    z = (z ^ (z >> 30)) * 0xbf58476d1ce4e5b9;
    z = (z ^ (z >> 27)) * 0x94d049bb133111eb;
    return z ^ (z >> 31);
}
}  // namespace

void seedRandom(std::uint64_t seed) { state = seed; }
// A double holds 53 bits exactly, so the quotient can't round up to 1.
double randomUnit() { return double(next() >> 11) / double(1ull << 53); }
int randomBelow(int limit) { return int(randomUnit() * limit); }
