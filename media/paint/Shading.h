// Types and functions that are used both for the light on surfaces and for the final correction of colours.
#pragma once

#include "media/paint/Colour.h"

#include <algorithm>
#include <array>
#include <cmath>

namespace art {

using Rgb = std::array<float, 3>;

inline Rgb rgb(Colour c, double by = 1) { return {float(c.r * by), float(c.g * by), float(c.b * by)}; }

struct Direction {
    float x, y, z;

    Direction(double x, double y, double z) {
        const double length = std::sqrt(x * x + y * y + z * z);
        this->x = float(x / length), this->y = float(y / length), this->z = float(z / length);
    }
    float dot(float nx, float ny, float nz) const { return nx * x + ny * y + nz * z; }
};

// Raises contrast and saturation of the red, green or blue part of a pixel. `grey` is the pixel's brightness.
template <class Number>
Number graded(Number part, Number grey, Number saturation, Number contrast) {
    const Number rich = std::clamp(grey + (part - grey) * saturation, Number(0), Number(1));
    return rich + (rich * rich * (3 - 2 * rich) - rich) * contrast;
}

}  // namespace art
