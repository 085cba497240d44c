#include "media/lobby/places/places.h"
#include "media/paint/Noise.h"

namespace art {

namespace {

const Point end{480, 262};  // where everything runs to

// Rings of the tunnel, ever closer together towards its end.
void walls(Layer& picture) {
    perPixel(picture, [](double x, double y) {
        const double dx = (x - end.x) / 1.35, dy = y - end.y, away = std::hypot(dx, dy) + 6, angle = std::atan2(dy, dx);
        const double depth = 900 / away, ring = depth * .9 - std::floor(depth * .9);
        const double panel = angle * 12 / (2 * pi) - std::floor(angle * 12 / (2 * pi));
        const double seam =
            smooth(.94, 1, ring) + smooth(.06, 0, ring) + .7 * (smooth(.97, 1, panel) + smooth(.03, 0, panel));
        const double fog = std::exp(-away / 120), shine = .16 * noise(angle * 5 + 20, depth * .7, 3);
        Colour colour = mix(0x021440, 0x0a52d8, smooth(460, 60, away) + shine);
        colour = mix(colour, 0x5ab4ff, std::min(1., seam) * .4 * smooth(20, 200, away));
        return mix(colour, 0xf0fcff, std::min(1., fog * 1.25));
    });
}

// Light that has been here a moment ago.
void trails(cairo_t* c) {
    Dice dice(9);
    for (int i = 0; i < 130; ++i) {
        const double way = dice.between(0, 2 * pi), from = dice.between(50, 420), length = from * dice.between(.25, .9);
        const Point near = end + Point{std::cos(way) * 1.35, std::sin(way)} * (from + length),
                    far = end + Point{std::cos(way) * 1.35, std::sin(way)} * from;
        const double width = (from + length) / 420 * dice.between(1.2, 6);
        const Colour colour = i % 5 ? Colour(0xc8f2ff) : Colour(0x5affe8);
        added(painted(strand({far, (far + near) * .5, near}, .3, width),
                      along(far, near, {{0, alpha(colour, 0)}, {.7, alpha(colour, .5)}, {1, alpha(white, .95)}})))(c);
        added(painted(disc(near, width * 2.4), fading(near, width * 2.4, {0x8ad8ff, .7})))(c);
    }
}

}  // namespace

void lightTunnel(Layer& picture, Scene scene) {
    walls(picture);
    trails(picture);
    settle(picture, scene, 0x04204f);
}

}  // namespace art
