// Lets many sounds at once step back together, while each alone is as loud as it was made.
#pragma once

#include <array>
#include <span>

class Leveller {
public:
    void level(std::span<float> mix);  // left and right in turn; no 0.4 s of it stay above -12 LUFS

private:
    struct Ear {  // weighs pitches as ITU-R BS.1770 says, at the mixer's rate
        std::array<double, 4> kept = {};
        double hear(double x);
    };

    Ear left, right;
    double power = 0;  // as heard lately
};
