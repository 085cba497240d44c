#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/parts/Coins.h"
#include "media/parts/Scenery.h"

namespace art {

namespace {

const Point end{480, 262};  // where everything runs to

// A city at night on both sides of the track, its windows drawn long by speed; the sun has just gone where the rails end.
void city(Layer& picture) {
    sky(picture, {{0, 0x040a38}, {.2, 0x0c2c8a}, {.36, 0x3a6ae0}, {.43, 0xffb070}, {.5, 0x1c2c6a}, {1, 0x040a2c}}, {end, 0xffc890, .8},
        {.colour = 0x4a6ad0, .amount = .4, .stretch = 5, .lowest = 240});
    stars(picture, 200, 170);
    painted(plate(0, end.y + 14, 960, 380), down(end.y + 14, 640, {0x2a4aa8, 0x0c1c5c, 0x040a2c}))(picture);
    for (int i = 0; i < 26; ++i) {  // the middle track
        const double near = std::pow(.82, i), half = 190 * near;
        painted(plate(end.x - half, end.y + 10 + 400 * near, 2 * half, 17 * near, 2 * near), {0x6a8af8, .4})(picture);
    }
    for (const double side : {-1., 1.}) painted(strand({end + Point{0, 10}, end + Point{side * 140, 420}}, .6, 11), {0xb8dcff, .85})(picture);
    const auto at = [](double side, double near, double high) { return end + Point{side * lerp(30, 560, near), lerp(14, 330, near) - high * lerp(.05, 1.5,
            near)}; };
    Dice dice(7);
    for (int i = 0; i < 13; ++i)
        for (const double side : {-1., 1.}) {
            const double from = .02 + std::pow(i / 13., 1.7) * .98, to = .02 + std::pow((i + .86) / 13., 1.7) * .98, high = dice.between(170, 420);
            const Colour wall = mix(0x0c1c68, 0x2a4cc0, dice.between(0, .7));
            const Shape front = facet({at(side, from, 0), at(side, to, 0), at(side, to, high), at(side, from, high)});
            painted(front, along(at(side, from, high), at(side, to, 0), {{0, mix(wall, 0xff9a6a, .35)}, {1, wall * .5}}), [&](cairo_t* c) {
                for (double y = 14; y < high - 8; y += 17)
                    if (dice.between(0, 1) < .72) {
                        const double a = dice.between(from, lerp(from, to, .5)), b = dice.between(lerp(from, to, .5), to);
                        drawn(curve({at(side, a, y), at(side, b, y)}), {dice.between(0, 1) < .6 ? 0xffc878u : 0x8ad8ffu, .9}, 1 + 5 * (from + to) / 2)(c);
                    }
            })(picture);
            // The street shines with it.
            const Point foot = at(side, from, 0), next = at(side, to, 0), out = polar({0, 0}, angleOf(foot, next) + side * pi / 2, 16 + 100 * to);
            painted(facet({foot, next, next + out, foot + out}),
                    along(foot, foot + out, {{0, {0xffc088, .5}}, {.3, {0x6a8af0, .3}}, {1, {0x2a4cc0, 0}}}))(picture);
        }
    for (const double side : {-1., 1.}) painted(strand({at(side, 0, 0), at(side, 1.1, 0)}, .6, 6), 0xffdca8)(picture);
}

// Light that has been here a moment ago.
void trails(cairo_t* c, int count) {
    Dice dice(9);
    for (int i = 0; i < count; ++i) {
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

// Gold races towards us.
void comets(Layer& picture) {
    for (const auto& [x, y, radius] : {std::tuple{236., 92., 18.}, {352., 66., 13.}, {470., 40., 15.}, {604., 60., 14.}, {742., 84., 19.}, {290., 606., 23.},
                                       {390., 614., 19.}, {486., 606., 26.}, {584., 614., 20.}, {676., 604., 23.}}) {
        const Point at{x, y}, tail = between(at, end, .34);
        added(painted(strand({tail, between(tail, at, .5), at}, .4, radius * 1.1), along(tail, at, {{0, {0xff9a10, 0}}, {1, {0xffb830, .8}}})))(picture);
        glowSpot(picture, at, radius * 2.4, {0xffc040, .8});
        starCoin(picture, at, radius, {.2, x, y});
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
    // It looks forward to the ride.
    const auto at = [&](double x, double y) { return of.nose + Point{x, y} * of.size; };
    for (const double side : {-1., 1.})
        merryEye(p, {.at = at(side * .3, -.34), .size = of.size * .27, .iris = 0x1ca068, .lid = of.livery.light, .gaze = {.1, .1}, .hooded = .05});
    laugh(p, {.lip = {at(-.42, .76), at(-.2, .83), at(.2, .83), at(.42, .76)}, .depth = of.size * .2, .teeth = .26});
    p.add(matter::chased(metal::gold, of.size * .05), laid(star({0, .5}, 5, .17, .075)));
    p.outline({0x04082c, .95}, 1.4);
    place(picture, p.canvas, 5);
}

// On arches, from where everything runs to until past the train on it.
void viaduct(Layer& picture, const Train& under) {
    const double side = under.nose.x < end.x ? 1 : -1, size = under.size;
    const Point inner = under.nose + Point{side * 1.3, 1.12} * size - end, outer = under.nose + Point{side * -1.3, 1.12} * size - end;
    const auto at = [&](double near, double below) { return end + (inner + Point{0, below * size}) * near; };
    Figure p(picture, {0, 200, 960, 440});
    for (const double near : {1.36, 1., .74, .55, .41, .3, .22}) {  // its piers, with the sky between them; each stands in light
        placed(painted(disc({0, 0}, 74 * near), fading({0, 0}, 74 * near, {0x9ac0ff, .8})), at(near * .95, 5.6), 1, .3)(picture);
        p.add(matter::stone, facet({at(near, .5), at(near * .9, .5), at(near * .9, 5.4), at(near, 5.4)}),
              down(at(near, 0).y, at(near, 5.4).y, {{0, 0x8ab0ff}, {.5, 0x4468d0}, {1, 0x3a58b8}}));
        p.add(matter::stone, facet({at(near * 1.01, 5.3), at(near * .89, 5.3), at(near * .885, 5.6), at(near * 1.015, 5.6)}), 0x7a9af0);
    }
    p.add(matter::stone, facet({at(1.7, 0), at(.04, 0), at(.04, .7), at(1.7, .7)}), along(at(1.7, 0), at(.04, 0), {0x5a7ae0, 0x9abaff, 0xffd0b0}));
    p.mark(facet({end + outer * 1.7, end + outer * .04, at(.04, 0), at(1.7, 0)}), along(at(1.7, 0), at(.04, 0), {0x2c449a, 0x5a78d0}));
    for (double near = 1.5; near > .12; near *= .8) p.lamp(at(near, .34), 13 * near, {0xffd070, .9}), p.mark(disc(at(near, .34), 3.4 * near), 0xfff4c0);
    p.outline({0x040c3c, .9}, 1);
    fade(p.canvas, painted(plate(0, 200, 960, 440), down(400, 510, {{0, white}, {1, alpha(white, 0)}})));  // below the buttons, feet alone would show
    place(picture, p.canvas, 4);
}

// Its driver stands in a hatch in the roof.
void train(Layer& picture, const Train& of, greeter::Hero& driver) {
    for (const double rail : {-.62, .62}) {
        const Point foot = of.nose + Point{rail, 1.1} * of.size;
        added(painted(strand({end, foot, foot + (foot - end) * .5}, .4, 8), alpha(of.lamps, .7)))(picture);
    }
    coaches(picture, of);
    const auto at = [&](double x, double y) { return of.nose + Point{x, y} * of.size; };
    const Shape hatch = oval(at(0, -1.04), of.size * .5, of.size * .11);
    Layer inside = picture.blank();
    enter(inside, driver, at(0, -.64), of.size / 150, 0x04082c, alpha(of.lamps, .8));
    inside.put(picture);  // elbows are seen beside the roof
    front(picture, of);
    painted(hatch, 0x0a1438)(picture);
    const Shape above = facet({at(-.5, -6), at(.5, -6), at(.5, -1.04), at(-.5, -1.04)});
    clipped(together({above, hatch}), [&](cairo_t* c) { inside.put(c); })(picture);
    Figure rim(picture, Area{of.nose.x, of.nose.y, 0, 0}.grown(of.size * 1.4));
    rim.add(matter::forged(metal::chrome, of.size * .03), strand({at(-.5, -1.04), at(-.36, -.965), at(0, -.93), at(.36, -.965), at(.5, -1.04)},
                                                                 of.size * .06, of.size * .06));
    place(picture, rim.canvas, 2);
}

}  // namespace

void lightTunnel(Layer& picture, Scene scene) {
    city(picture);
    const bool tiled = scene == Scene::lobby;
    trails(picture, tiled ? 24 : 90);
    // Beside the form; above a lobby's tiles; at the edges of the board that waits.
    const auto [left, right, size] = tiled ? std::tuple{Point{84, 226}, Point{846, 230}, 46.}
        : scene == Scene::loading ? std::tuple{Point{96, 470}, Point{864, 470}, 84.} : std::tuple{Point{136, 446}, Point{832, 440}, 124.};
    const Train red{right, size * .86, {0xffb07a, 0xf0401c, 0x7a1014}, 0xffe0a0}, blue{left, size, hue::blue, 0xb8ecff};
    if (tiled)
        for (const Train& high : {red, blue}) viaduct(picture, high);
    train(picture, red, greeter::redDriver);
    train(picture, blue, greeter::blueDriver);
    settle(picture, scene, 0x04204f);
    if (scene == Scene::login) comets(picture);
}

}  // namespace art
