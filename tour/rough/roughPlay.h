// A test for every screen, in four parts: replies that never come or can't be read; events at the wrong moment; random
// touches while the server fails in every way it can; and repeated taps. After the third part, the player must find the
// way to the lobby, and see the true balance there.
#pragma once

#include <cstdint>
#include <string_view>

// Throws if something is wrong. The same seed always plays in the same way.
void playRough(std::string_view brand, std::string_view screen, std::uint64_t seed);
