#include "media/lobby/places/places.h"
#include "media/paint/Noise.h"
#include "media/parts/Scenery.h"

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
    for (int i = 0; i < 90; ++i) {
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

struct Train {
    double aside, nose;  // from the middle where it is nearest, and how far away that is
    Tones livery;        // from its roof down
    Colour lamps;
};

// Seen from its nose: slices of it from far to near, each a little larger than the last.
void train(Layer& picture, const Train& of) {
    constexpr double half = 88, high = 94, rails = 286, beak = .5;
    const auto at = [](double x, double y, double zoom) { return end + Point{x, y} * zoom; };
    for (const double rail : {-54., 54.})
        added(painted(strand({at(of.aside + rail, rails, .06), at(of.aside + rail, rails, 1.6)}, .4, 9), alpha(of.lamps, .5)))(picture);
    Layer body(picture, {0, 0, 960, 640});
    for (double zoom = .09; zoom < 1 / of.nose; zoom += zoom * of.nose < .64 ? .002 : .0006) {
        const double depth = 1 / zoom, near = std::min(1., (depth - of.nose) / beak), full = std::sqrt(1 - std::pow(1 - near, 2));
        const double wide = half * (.2 + .8 * full) * zoom, tall = high * (.14 + .86 * full) * zoom;
        const Point heart = at(of.aside, rails - 10 - high * (.14 + .86 * full), zoom);
        const Area slice{heart.x - wide, heart.y - tall, 2 * wide, 2 * tall};
        const Shape section = plate(slice, std::min(wide, tall) * .62);
        painted(section, down(slice.y, slice.y + slice.h, of.livery))(body);
        const bool pane = depth * 2.6 - std::floor(depth * 2.6) < .74;
        if (near == 1 && pane) clipped(section, painted(plate(slice.x, slice.y + tall * .5, 2 * wide, tall * .42), 0xfff2b8))(body);
        if (near < .78 && near > .2)
            clipped(section, painted(plate(slice.x + wide * .2, slice.y, wide * 1.6, tall * .66, wide * .2), mix(0x0a1a40, 0x5ab0f0, near * .6)))(body);
        const double sunny = of.aside < 0 ? 1 : 0;  // the tunnel's end lights the side that is turned to it
        painted(section, along({slice.x, 0}, {slice.x + slice.w, 0}, {{1 - sunny, {0xffffff, .05}}, {.5, {0x04103c, .1}}, {sunny, {0x04103c, .4}}}))(body);
    }
    shadow(picture, body, {0x000a2c, .8}, {0, 6}, 9);
    shadow(picture, body, alpha(of.lamps, .5), {0, 0}, 4);
    body.put(picture);
    for (const double side : {-1., 1.}) {
        const Point lamp = at(of.aside + side * half * .56, rails - high * .62, .93 / of.nose);
        glowSpot(picture, lamp, 74 / of.nose, alpha(of.lamps, .8));
        painted(oval(lamp, 13 / of.nose, 6 / of.nose), white)(picture);
    }
}

}  // namespace

void lightTunnel(Layer& picture, Scene scene) {
    walls(picture);
    trails(picture);
    const Tones fiery{{0, 0xffd0a0}, {.2, 0xff6a2a}, {.5, 0xd8281c}, {.56, white}, {.64, white}, {.68, 0x8a1020}, {1, 0x2c0818}},
        snowy{{0, white}, {.42, 0xe4f2ff}, {.54, 0xb8d4f4}, {.57, 0x0a5aff}, {.68, 0x0a5aff}, {.71, 0x8aa8d0}, {1, 0x1c2c5a}};
    const bool waits = scene == Scene::loading;  // a board leaves them only the picture's edges then
    train(picture, {waits ? 424. : 372., waits ? 1.05 : 1.2, fiery, 0xffd890});
    train(picture, {waits ? -408. : -376., 1, snowy, 0xb8ecff});
    settle(picture, scene, 0x04204f);
}

}  // namespace art
