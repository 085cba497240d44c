/*
 * Shades rock by comparing the heights of a noise surface on both sides of each pixel, and lays
 * the result over what is there as translucent light and dark.
 */
#include "media/parts/Rock.h"

#include <algorithm>

#include "media/paint/Noise.h"

namespace art {

Drawing brokenRock(const Area& over, double size, double strength, int seed) {
    return [=](cairo_t* c) {
        // The rock's heights: slanting ledges with clefts between them, and a rough surface.
        const auto height = [=](double x, double y) {
            const double lean = 1.6 * fractalNoise(x / (4 * size), y / (4 * size), 2, seed + 5);
            // Noise near .5 forms a cleft; the cap of .16 flattens what lies between into ledges.
            const double clefts = std::abs(fractalNoise(x / size + lean, y / (1.8 * size) - lean, 5, seed) - .5);
            return size * (1.5 * std::min(.16, clefts) + .16 * fractalNoise(x / (.22 * size), y / (.3 * size), 3, seed + 1));
        };
        Layer relief(c, over);
        perPixel(relief, [=](double x, double y) {
            // Heights that rise to the right or downwards count as lit, so light comes from the
            // upper left.
            const double light = .5 * (height(x + 1.2, y) - height(x - 1.2, y)) + .62 * (height(x, y + 1.2) - height(x, y - 1.2));
            const double part = std::clamp(std::abs(light) * strength, 0., .85);
            return light > 0 ? Colour{0xfff0d0, part * .8} : Colour{0x0a0a18, part};
        });
        relief.put(c);
    };
}

}  // namespace art
