// A sound as it is kept.
#pragma once

#include <cstddef>
#include <cstdint>
#include <string>
#include <vector>

struct Pcm {
    int rate = 44100;                        // frames a second
    std::vector<std::int16_t> samples = {};  // left and right in turn
    std::string ogg = {};                    // in place of them: music is decoded as it is heard
    std::size_t oggFrames = 0;
    std::string name = {};  // of its file, without folder and ending

    std::size_t frames() const { return ogg.empty() ? samples.size() / 2 : oggFrames; }
};
