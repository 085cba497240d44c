#include "media/lobby/heroes/Cast.h"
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
    Point nose;   // the middle of its front
    double size;  // half its width there
    Hue livery;
    Colour lamps;
};

// Its coaches, from the tunnel's end to the nose: slices, each a little larger than the last.
void coaches(Layer& picture, const Train& of) {
    Layer body(picture, {0, 0, 960, 640});
    const Tones paint{{0, mix(of.livery.light, white, .5)}, {.3, of.livery.light}, {.5, white}, {.56, of.livery.body}, {.7, of.livery.body}, {.74, 0xd8e4f4},
                      {1, 0x2c3c6a}};
    for (double way = .05; way < 1; way += .0016 + way * .0012) {
        const Point heart = between(end, of.nose, way);
        const double half = of.size * way * .97;
        const Shape section = plate(heart.x - half, heart.y - half * 1.06, 2 * half, 2.1 * half, half * .7);
        painted(section, down(heart.y - half, heart.y + half, paint))(body);
        const double depth = 3.4 / way;
        if (depth - std::floor(depth) < .74) clipped(section, painted(plate(heart.x - half, heart.y - half * .5, 2 * half, half * .46), 0xffe890))(body);
        painted(section, {0x04103c, .12 + .3 * (1 - way)})(body);
    }
    shadow(picture, body, {0x000a2c, .8}, {0, 8}, 10);
    shadow(picture, body, alpha(of.lamps, .7), {0, 0}, 5);
    body.put(picture);
}

void front(Layer& picture, const Train& of) {
    Figure p(picture, Area{of.nose.x, of.nose.y, 0, 0}.grown(of.size * 1.7));
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, of.size, of.size), of.nose); };
    const auto fromTop = [&](const Tones& tones) { return down(of.nose.y - of.size * 1.1, of.nose.y + of.size * 1.1, tones); };
    p.add(matter::lacquered, laid(blob("0,-1.12 -.56,-1.02 -.9,-.6 -1,.1 -.96,.72 -.7,1.06 0,1.12 .7,1.06 .96,.72 1,.1 .9,-.6 .56,-1.02")),
          fromTop({{0, white}, {.3, 0xf4faff}, {.62, 0xd0dff4}, {1, 0x6a80b0}}));
    const Paint livery = fromTop({{0, of.livery.light}, {.5, of.livery.body}, {1, of.livery.deep}});
    p.add(matter::lacquer(of.size * .05), laid(blob("-1,.02 | -.5,.26 0,.34 .5,.26 1,.02 | .97,.44 | .5,.62 0,.68 -.5,.62 -.97,.44 |")), livery);
    p.add(matter::lacquer(of.size * .05), laid(blob("-.3,-1.1 | 0,-1.13 .3,-1.1 | .18,-.84 | -.18,-.84 |")), livery);
    const Shape glass = blob("-.78,-.02 | -.72,-.52 -.46,-.8 0,-.86 .46,-.8 .72,-.52 .78,-.02 | .4,.16 0,.22 -.4,.16");
    p.add(matter::forged(metal::chrome, of.size * .05), scaled(laid(glass), of.nose - Point{0, of.size * .3}, 1.07, 1.09));
    p.mark(laid(glass), fromTop({{0, 0x6ad0ff}, {.3, 0x1c5ab8}, {.6, 0x0a1c5c}}));
    p.mark(clipped(laid(glass), painted(laid(facet("-.74,-.9 -.46,-.9 -.7,.2 -.98,.2")), {0xffffff, .34})));
    p.mark(clipped(laid(glass), painted(laid(facet(".42,-.9 .56,-.9 .34,.2 .2,.2")), {0xffffff, .2})));
    for (const double side : {-1., 1.}) {
        const Shape lamp = scaled(blob(".48,.4 .66,.3 .88,.2 | .86,.38 .7,.5 .52,.52"), {0, 0}, side, 1);
        p.add(matter::forged(metal::chrome, of.size * .03), laid(scaled(lamp, {side * .68, .37}, 1.25, 1.35)));
        p.mark(laid(lamp), white);
        p.lamp(of.nose + Point{side * .68, .38} * of.size, of.size * .5, alpha(of.lamps, .95));
    }
    p.add(matter::lacquer(of.size * .04), laid(blob("-.6,.8 | 0,.86 .6,.8 | .5,1.02 0,1.08 -.5,1.02 |")), 0x1c2848);
    p.add(matter::chased(metal::gold, of.size * .05), laid(star({0, .5}, 5, .17, .075)));
    p.outline({0x04082c, .95}, 1.4);
    place(picture, p.canvas, 5);
}

// Its driver leans out of the roof.
void train(Layer& picture, const Train& of, hero::Hero& driver) {
    for (const double rail : {-.62, .62}) {
        const Point foot = of.nose + Point{rail, 1.1} * of.size;
        added(painted(strand({end, foot, foot + (foot - end) * .5}, .4, 8), alpha(of.lamps, .7)))(picture);
    }
    coaches(picture, of);
    enter(picture, driver, of.nose - Point{0, of.size * .72}, of.size / 150, 0x04082c, alpha(of.lamps, .8));
    front(picture, of);
}

}  // namespace

void lightTunnel(Layer& picture, Scene scene) {
    walls(picture);
    trails(picture);
    // Beside the form; above a lobby's tiles; at the edges of the board that waits.
    const auto [left, right, size] = scene == Scene::lobby ? std::tuple{Point{84, 300}, Point{880, 296}, 80.}
        : scene == Scene::loading ? std::tuple{Point{96, 470}, Point{864, 470}, 84.} : std::tuple{Point{136, 446}, Point{832, 440}, 124.};
    train(picture, {right, size * .86, {0xffb07a, 0xf0401c, 0x7a1014}, 0xffe0a0}, hero::redDriver);
    train(picture, {left, size, hue::blue, 0xb8ecff}, hero::blueDriver);
    settle(picture, scene, 0x04204f);
}

}  // namespace art
