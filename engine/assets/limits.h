// Limits for files from outside. A file that exceeds one is refused, and the log says so.
#pragma once

#include <cstdint>

namespace limits {
constexpr std::int64_t fileBytes = 64 << 20;   // one file, unpacked
constexpr std::int64_t packBytes = 128 << 20;  // all files of a pack, unpacked
constexpr std::int64_t soundBytes = 64 << 20;  // all sounds loaded at once
constexpr int packFiles = 20'000;
// All JSON and XML of a pack; after parsing, it takes thirty times as much memory.
constexpr std::int64_t dataBytes = 4 << 20;
constexpr int pictureSide = 4096;               // the largest that every graphics driver supports
constexpr std::int64_t packPixels = 128 << 20;  // all pictures loaded at once
// A picture from the network; it is decoded between two ticks, so it must be small.
constexpr std::int64_t remotePixels = 2 << 20;
constexpr int nesting = 100;  // levels in JSON
}  // namespace limits
