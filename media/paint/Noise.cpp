#include "media/paint/Noise.h"

#include <cmath>
#include <cstdint>

namespace art {

static double hash(int x, int y, int seed) {
    std::uint32_t h = std::uint32_t(x) * 374761393u + std::uint32_t(y) * 668265263u + std::uint32_t(seed) * 2246822519u;
    h = (h ^ (h >> 13)) * 1274126177u;
    return (h ^ (h >> 16)) / 4294967295.;
}

double noise(double x, double y, int seed) {
    const double left = std::floor(x), top = std::floor(y);
    auto ease = [](double t) { return t * t * t * (t * (t * 6 - 15) + 10); };
    const double right = ease(x - left), down = ease(y - top);
    const int column = int(left), row = int(top);
    auto across = [&](int row) {
        const double from = hash(column, row, seed);
        return from + (hash(column + 1, row, seed) - from) * right;
    };
    const double upper = across(row);
    return upper + (across(row + 1) - upper) * down;
}

double fractalNoise(double x, double y, int octaves, int seed) {
    double value = 0, strength = .5, total = 0;
    for (int i = 0; i < octaves; i++) {
        value += strength * noise(x, y, seed + i * 17);
        total += strength;
        strength /= 2;
        // Twice as fine each time, and turned, so that the grids never line up.
        const double before = x;
        x = x * 1.6 + y * 1.2;
        y = y * 1.6 - before * 1.2;
    }
    return value / total;
}

}  // namespace art
