// Decoded sound.
#pragma once

#include <cstddef>
#include <cstdint>
#include <string>
#include <vector>

struct Pcm {
    int rate = 44100;                   // frames a second
    std::vector<std::int16_t> samples;  // left and right in turn
    std::string name = {};              // of its file, without folder and ending

    std::size_t frames() const { return samples.size() / 2; }
};
