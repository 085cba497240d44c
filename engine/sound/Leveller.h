// Lowers the volume when many sounds play at once. A single sound keeps its own loudness.
#pragma once

#include <array>
#include <span>

class Leveller {
public:
    // Alternating left and right samples; afterwards, no stretch of 0.4 s is louder than -12 LUFS.
    void level(std::span<float> mix);

private:
    struct LoudnessFilter {  // weights frequencies as ITU-R BS.1770 defines, at the mixer's sample rate
        std::array<double, 4> kept = {};
        double filter(double x);
    };

    LoudnessFilter left, right;
    double power = 0;  // the recent loudness
};
