// Noise that is mixed from bands of frequencies, each with its own rise and decay. It is used for brushes, cymbals,
// cards, wind and rooms.
#pragma once

#include "media/sound/kit/Clip.h"

#include <vector>

namespace sound {

struct Band {
    double hertz;      // the middle of the band
    double level;      // dB
    double rise;       // seconds
    double decay;      // seconds until it has fallen by 60 dB, after the rise
    double width = 1;  // octaves
};

Clip noiseOf(const std::vector<Band>& bands, double seconds, unsigned seed);  // left and right differ, which sounds wide

}  // namespace sound
