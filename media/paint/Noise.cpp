#include "media/paint/Noise.h"

#include <algorithm>
#include <cmath>
#include <cstdint>

namespace art {

constexpr double most = 4294967295.;

static double hash(int x, int y, int seed) {  // from 0 to `most`
    std::uint32_t h = std::uint32_t(x) * 374761393u + std::uint32_t(y) * 668265263u + std::uint32_t(seed) * 2246822519u;
    h = (h ^ (h >> 13)) * 1274126177u;
    return h ^ (h >> 16);
}

// `std::floor` would be slower, since it is a function call
static int floored(double x) { return int(x) - (x < int(x)); }

double noise(double x, double y, int seed) {
    const int column = floored(x), row = floored(y);
    auto ease = [](double t) { return t * t * t * (t * (t * 6 - 15) + 10); };
    const double right = ease(x - column), down = ease(y - row);
    auto across = [&](int line) {
        const double from = hash(column, line, seed);
        return from + (hash(column + 1, line, seed) - from) * right;
    };
    const double upper = across(row);
    return (upper + (across(row + 1) - upper) * down) / most;
}

double fractalNoise(double x, double y, int octaves, int seed) {
    double value = 0, strength = .5, total = 0;
    for (int i = 0; i < octaves; i++) {
        value += strength * noise(x, y, seed + i * 17);
        total += strength;
        strength /= 2;
        // Each octave is twice as fine, and turned, so that the grids never line up.
        const double before = x;
        x = x * 1.6 + y * 1.2;
        y = y * 1.6 - before * 1.2;
    }
    return value / total;
}

Shard shardAt(double x, double y, int seed) {
    const int column = floored(x), row = floored(y);
    Shard nearest{};
    double shortest = 9, second = 9;
    // The middle points keep away from the edges of their squares. So the nearest point always lies in the same square
    // or in one beside it.
    constexpr double margin = .15, room = .7;
    const auto gap = [](double from) { return std::max({0., from - margin - room, margin - from}); };
    for (const int r : {row, row - 1, row + 1})
        for (const int c : {column, column - 1, column + 1}) {
            const double toX = gap(x - c), toY = gap(y - r);
            if (toX * toX + toY * toY >= second) continue;
            const double dx = x - c - margin - room * (hash(c, r, seed) / most),
                         dy = y - r - margin - room * (hash(c, r, seed + 1) / most);
            if (const double away = dx * dx + dy * dy; away < shortest) {
                second = shortest;
                shortest = away;
                nearest = {dx, dy, hash(c, r, seed + 2) / most, 0};
            } else {
                second = std::min(second, away);
            }
        }
    nearest.edge = std::sqrt(second) - std::sqrt(shortest);
    return nearest;
}

}  // namespace art
