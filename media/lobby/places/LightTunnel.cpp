#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/paint/Clay.h"
#include "media/parts/Ground.h"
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
    const auto at = [](double side, double near, double high) { return end + Point{side * lerp(30, 560, near), lerp(14, 330, near) - high * lerp(.05, 1.5,
            near)}; };
    Dice dice(7);
    for (int i = 0; i < 13; ++i)
        for (const double side : {-1., 1.}) {
            if (side > 0 && i > 8) continue;  // the platform is open there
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
    Clay(p).mass(laid(blob("0,-1.12 -.52,-1.06 -.82,-.74 -.98,-.1 -1,.6 -.84,1.04 | 0,1.12 .84,1.04 | 1,.6 .98,-.1 .82,-.74 .52,-1.06")), .5)
        .swell(laid(oval({0, .5}, .7, .44)), of.size * .12).finish(matter::lacquered, all({filled(fromTop({{0, of.livery.light}, {.4, of.livery.body}, {1,
                of.livery.deep}})),
            painted(laid(blob("-1.1,.2 | -.5,.42 0,.48 .5,.42 1.1,.2 | 1.1,.52 | .5,.68 0,.74 -.5,.68 -1.1,.52 |")), fromTop({0xffffff, 0xd8e8ff}))}));
    // A curved windscreen, and the driver behind it.
    const Shape glass = laid(blob("-.84,.04 | -.74,-.56 -.44,-.92 0,-.98 .44,-.92 .74,-.56 .84,.04 | .44,.24 0,.3 -.44,.24"));
    p.add(matter::forged(metal::chrome, of.size * .04), scaled(glass, of.nose - Point{0, of.size * .34}, 1.05, 1.06));
    p.mark(painted(glass, fromTop({{0, 0x0c1c50}, {.4, 0x1c4a8a}, {.62, 0xffb878}}), [&](cairo_t* c) {
        starring(greeter::blueDriver, of.nose + Point{.1, .5} * of.size, of.size / 210, 0x04082c)(c);
        painted(glass, {0x0c2058, .3})(c);
        painted(laid(facet("-.6,-1 -.3,-1 -.74,.3 -1,.3")), {0xffffff, .3})(c);
        painted(laid(facet("-.2,-1 -.12,-1 -.5,.3 -.62,.3")), {0xffffff, .22})(c);
        painted(laid(blob("-.9,.3 | -.44,.16 0,.2 .44,.16 .9,.3 | 0,.5 |")), 0x0a1030)(c);
    }));
    for (const double side : {-1., 1.}) {
        const Shape lamp = scaled(blob(".5,.5 .7,.4 .92,.28 | .9,.5 .74,.62 .54,.64 |"), {0, 0}, side, 1);
        p.add(matter::forged(metal::chrome, of.size * .03), laid(scaled(lamp, {side * .71, .48}, 1.2, 1.3)));
        p.mark(laid(lamp), white);
        p.lamp(of.nose + Point{side * .71, .48} * of.size, of.size * .5, alpha(of.lamps, .95));
    }
    p.add(matter::lacquer(of.size * .04), laid(blob("-.66,.86 | 0,.92 .66,.86 | .56,1.14 0,1.2 -.56,1.14 |")), 0x1c2848);
    p.outline({0x04082c, .95}, 1.4);
    standInLight(p.canvas, 1, {0xffd0a0, .9}, {0x04082c, .6});
    place(picture, p.canvas, 5);
}

void arrive(Layer& picture, const Train& of) {
    for (const double rail : {-.62, .62, 1.7, 2.9}) {  // wet, and bright from its lamps
        const Point foot = of.nose + Point{rail, 1.12} * of.size;
        added(painted(strand({end, foot, foot + (foot - end) * .9}, .4, 13), alpha(of.lamps, rail < 1 ? .9 : .5)))(picture);
    }
    coaches(picture, of);
    for (const double side : {-1., 1.})
        for (const double soft : {0., .1, .2, .3}) {
            const Point lamp = of.nose + Point{side * .71, .5} * of.size;
            added(painted(facet({lamp, lamp + Point{side * .5 - .5 + soft, 1.9} * of.size, lamp + Point{side * .5 + 1.3 - soft, 1.9} * of.size}),
                          fading(lamp, of.size * 2, {0xd8ecff, .32})))(picture);
        }
    front(picture, of);
    for (const double side : {-1., 1.}) glowSpot(picture, of.nose + Point{side * .71, .48} * of.size, of.size * .9, {0xb8dcff, .55});
}

// Warm under its lamps, wet from the rain.
void platform(Layer& picture) {
    painted(facet({end + Point{14, 16}, {560, 660}, {700, 660}}), 0x14143a)(picture);
    painted(facet({end + Point{14, 14}, {980, 452}, {980, 660}, {660, 660}}), along(end, {900, 640}, {0xffe0a0, 0xe8905a, 0x8a4038, 0x4a2038}),
            [](cairo_t* c) {
        for (const double to : {560., 740., 860., 1050., 1300.}) drawn(curve({end + Point{14, 14}, {to + 130, 660}}), {0x3a142c, .35}, 2.4)(c);
        for (double near = 14; near < 400; near *= 1.36) drawn(curve({{400, end.y + 14 + near}, {980, end.y + 14 + near}}), {0x3a142c, .3}, near * .012)(c);
        painted(facet({end + Point{14, 14}, {694, 660}, {730, 660}}), 0xffe070)(c);
    })(picture);
    Figure p(picture, Area{460, -20, 560, 680});
    for (const double near : {.12, .3, .72}) {  // lamps along it
        const Point foot = between(end + Point{30, 10}, {1010, 560}, near);
        const double high = 440 * near + 12;
        p.add(matter::cast(metal::iron), strand({foot, foot - Point{0, high}, foot - Point{near * 70, high + near * 20}}, 12 * near + 1, 8 * near + 1),
                0x5a5a8a);
        p.mark(oval(foot - Point{near * 76, high + near * 10}, near * 26, near * 11), 0xfff4c8);
        p.lamp(foot - Point{near * 76, high}, near * 160, {0xffb858, .7});
    }
    place(picture, p.canvas, 3);
}

}  // namespace

void lightTunnel(Layer& picture, Scene scene) {
    struct Stands {
        Point nose;
        double size;
        Point woman;
        double zoom;
    };
    const Stands at = scene == Scene::loading ? Stands{{76, 486}, 96, {884, 632}, .68} : Stands{{128, 446}, 142, {826, 630}, 1.02};
    city(picture);
    mist(picture, 236, 350, 0x4a62c0, .25);
    platform(picture);
    arrive(picture, {at.nose, at.size, hue::blue, 0xb8ecff});
    settle(picture, scene, 0x04204f);
    contactShade(at.woman, 78 * at.zoom, 12 * at.zoom, {0x1c0820, .8})(picture);
    enter(picture, greeter::signalWoman, at.woman, at.zoom, 0x1c0820, 0xc0e4ff, -1);
}

}  // namespace art
