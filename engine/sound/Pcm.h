// A sound as it is kept in memory.
#pragma once

#include <cstddef>
#include <cstdint>
#include <string>
#include <vector>

struct Pcm {
    int rate = 44100;                        // frames a second
    std::vector<std::int16_t> samples = {};  // alternating left and right
    std::string ogg = {};                    // the packed file instead of samples: music is decoded while it plays
    std::size_t oggFrames = 0;
    std::string name = {};  // the name of the file, without folder and extension

    std::size_t frames() const { return ogg.empty() ? samples.size() / 2 : oggFrames; }
};
