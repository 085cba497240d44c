#include "media/paint/Noise.h"

#include <algorithm>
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

Shard shardAt(double x, double y, int seed) {
    const int column = int(std::floor(x)), row = int(std::floor(y));
    Shard nearest{};
    double shortest = 9, second = 9;
    for (int r = row - 1; r <= row + 1; r++)
        for (int c = column - 1; c <= column + 1; c++) {
            // Away from the squares' edges, so that the nearest point is never two squares off.
            const double dx = x - c - .15 - .7 * hash(c, r, seed), dy = y - r - .15 - .7 * hash(c, r, seed + 1);
            if (const double away = dx * dx + dy * dy; away < shortest) {
                second = shortest;
                shortest = away;
                nearest = {dx, dy, hash(c, r, seed + 2), 0};
            } else {
                second = std::min(second, away);
            }
        }
    nearest.edge = std::sqrt(second) - std::sqrt(shortest);
    return nearest;
}

}  // namespace art
