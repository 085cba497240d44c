// What files from outside may ask of us at most. Whatever asks for more is refused with a line in the log.
#pragma once

#include <cstdint>

namespace limits {
constexpr std::int64_t fileBytes = 64 << 20;   // one file, unpacked
constexpr std::int64_t packBytes = 128 << 20;  // all files of a pack, unpacked
constexpr std::int64_t soundBytes = 64 << 20;  // all sounds loaded at once
constexpr int packFiles = 20'000;
constexpr std::int64_t dataBytes = 4 << 20;     // all JSON and XML of a pack; once read it takes thirty times that
constexpr int pictureSide = 4096;               // what every graphics driver takes
constexpr std::int64_t packPixels = 128 << 20;  // all pictures loaded at once
constexpr std::int64_t remotePixels = 2 << 20;  // a picture from the network, decoded between two ticks
constexpr int nesting = 100;                    // levels in JSON
}  // namespace limits
