// One test for every screen: minutes of random fingers while the server fails in every way it can. Then the faults end,
// and the player must find his way to the lobby and his true balance there.
#pragma once

#include <cstdint>
#include <string_view>

// Throws if something doesn't hold. The same seed plays the same way.
void playRough(std::string_view brand, std::string_view screen, std::uint64_t seed);
