#include "media/parts/Masonry.h"

#include "media/paint/Noise.h"

namespace art {

static Colour brickAt(double x, double y, double brick) {
    const double row = std::floor(y / brick * 2), along = x / brick + row * .5;
    const double across = along - std::floor(along), down = y / brick * 2 - row;
    if (across < .1 || down < .2) return {0x3c2420, .4};
    return alpha(mix(0x7c3420, 0xb4643c, noise(std::floor(along), row, 5)), .55);
}

Drawing weathered(const Area& wall, double brick, int seed) {
    return [=](cairo_t* c) {
        Layer coat(c, wall);
        perPixel(coat, [&](double x, double y) {
            const double foot = smooth(wall.y + wall.h * .5, wall.y + wall.h, y);
            const double worn = fractalNoise(x / (brick * 5), y / (brick * 4), 4, seed) + .07 * foot;
            if (worn > .68) return brickAt(x, y, brick);
            if (worn > .665) return Colour{0x2c1810, .35};  // the edge of the plaster throws a shadow
            const double wash = fractalNoise(x / (brick * 2), y / (brick * 9), 4, seed + 3) - .5 - .2 * foot;
            return wash > 0 ? Colour{0xfff8e0, std::min(.5, wash * 1.5)} : Colour{0x3c2840, std::min(.5, -wash * 1.1)};
        });
        coat.put(c);
    };
}

}  // namespace art
