#include "media/parts/Scales.h"

namespace art {

Draw scales(P from, P to, double size, double turn, std::function<C(P)> colour) {
    return [=](cairo_t* c) {
        // Rows run across the body; the far ones first, so that each row covers the roots of the next.
        const double reach = std::hypot(to.x - from.x, to.y - from.y) / 2 + size;
        const P middle = between(from, to, .5);
        int row = 0;
        for (double along = reach; along > -reach; along -= size * .62, row++)
            for (double across = -reach + (row & 1 ? size / 2 : 0); across < reach; across += size) {
                P at = polar(polar(middle, turn, along), turn + PI / 2, across);
                C tone = colour(at);
                painted(disc(at, size * .58),
                    around(polar(at, turn, size * .1), size * .62,
                        {{0, mul(tone, .72)}, {.7, tone}, {.93, mix(tone, hex(0xffffff), .4)}, {1, mul(tone, .4)}}))(c);
            }
    };
}

Draw leather(P from, P to, double cell, C furrow, double strength, int seed) {
    return [=](cairo_t* c) {
        std::mt19937 random(static_cast<unsigned>(seed));
        std::uniform_real_distribution<double> jitter(-.28, .28);
        for (double y = from.y; y < to.y; y += cell)
            for (double x = from.x; x < to.x; x += cell) {
                P at{x + jitter(random) * cell, y + jitter(random) * cell};
                double turn = jitter(random) * 4;
                drawn(oval(at, cell * (.52 + jitter(random) * .4), cell * .4, turn), al(furrow, strength), cell * .13)(c);
            }
    };
}

Draw spots(int count, P from, P to, double smallest, double largest, C colour, int seed) {
    return [=](cairo_t* c) {
        std::mt19937 random(static_cast<unsigned>(seed));
        std::uniform_real_distribution<double> share(0, 1);
        for (int i = 0; i < count; i++) {
            P at{lerp(from.x, to.x, share(random)), lerp(from.y, to.y, share(random))};
            double size = lerp(smallest, largest, share(random) * share(random));
            painted(oval(at, size, size * .8, share(random) * PI), plain(colour))(c);
        }
    };
}

}  // namespace art
