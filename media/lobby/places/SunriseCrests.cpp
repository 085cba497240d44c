#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/parts/Scenery.h"

namespace art {

namespace crests {

constexpr Point sun{480, 372};

// Spurs fan out from its summit; the flanks that look at the sun are lit, the others lie in the shade.
void peak(Layer& picture, Point top, double halfWidth, Colour shade, Colour lit, Dice& dice) {
    const auto slope = [&](double reach) {
        Line line;
        for (int i = 0; i <= 16; ++i)
            line.push_back(Point{top.x + reach * i / 16 + dice.between(-13, 13) * std::min(1., i / 4.), lerp(top.y, 660, std::pow(i / 16., 1.08))});
        return line;
    };
    Line edge = slope(-halfWidth);
    const Line right = slope(halfWidth);
    edge.insert(edge.end(), right.rbegin(), right.rend());

    const double towards = top.x < sun.x ? 1 : -1;
    Layer rock(picture, {top.x - halfWidth - 20, top.y - 4, 2 * halfWidth + 40, 664 - top.y});
    perPixel(rock, [&](double x, double y) {
        const double down = y - top.y, fan = (x - top.x) / (down + 46), seed = top.x / 9;
        const auto spur = [&](double at) { return fractalNoise(at * 5 + seed + 40, down / 150, 4, 7); };
        const double faces = towards * (fan * .34 + (spur(fan + .05) - spur(fan - .05)) * 1.5);
        const Colour warm = mix(mix(lit, white, .4 * smooth(90, 0, down)), shade, .2 * smooth(60, 300, down));
        const Colour stone = mix(mix(shade, white, .12 * smooth(120, 0, down)), warm, smooth(-.1, .13, faces));
        // Snow from the summit down, longest in the gullies.
        const double snow = smooth(26, -26, down - 96 - 130 * (spur(fan * 1.7) - .3) - 26 * fractalNoise(x / 16, y / 22, 3, 3));
        return mix(stone, mix(0x9ab0e8, 0xfff6ee, smooth(-.1, .13, faces)), snow);
    });
    fade(rock, painted(facet(edge), white));
    carve(rock, {.width = 40, .ledge = 60, .light = mix(lit, white, .3), .shade = shade * .7, .strength = .22, .seed = int(top.x)});
    rock.put(picture);
}

// A near crag with a nest on it.
void eyrie(Layer& picture, Point foot, double zoom) {
    placed([&](cairo_t* c) {
        Figure p(c, Area{-170, -190, 340, 240});
        p.add(matter::stone, blob("-160,60 | -140,-10 -90,-34 -20,-44 60,-38 110,-8 150,60 |"), across({-120, -40}, {120, 50},
                {0x9a90b8, 0x4a4e7c, 0x1a2140}));
        for (int i = 0; i < 34; ++i) {
            const double x = -74 + std::fmod(i * 61.8, 148);
            p.add(matter::wood, wire({{x - 30, -50. + i % 5 * 6}, {x + 30, -44. + i * 3 % 7 * 5}}, 5), i % 2 ? 0xb8804a : 0x7a4c28);
        }
        for (const double side : {-1., 1.}) {
            const Point head{side * 34, -102};
            Clay(p).mass(oval(head + Point{0, 40}, 32, 34), .9).mass(disc(head, 26), .9).finish(matter::fur,
                    filled(lit(head + Point{0, 10}, 56, {0xffffff, 0xf8ecdc, 0xb89a98})));
            for (const double eye : {-10., 10.})
                merryEye(p, {.at = head + Point{eye, -6}, .size = 7, .iris = 0x3a2414, .lid = 0xf8ecdc, .gaze = {side * -.3, -.3}, .hooded = 0});
            p.add(matter::horn, facet({head + Point{-10, 4}, head + Point{10, 4}, head + Point{0, -12}}), 0xffc83a);
            p.add(matter::wax, blob({{head + Point{-10, 4}, corner}, {head + Point{10, 4}, corner}, head + Point{0, 20}}), 0xff5a5a);
        }
        for (int i = 0; i < 16; ++i)
            p.add(matter::wood, wire({{-80. + i * 9, -40. + i % 3 * 5}, {-40. + i * 9, -34. + i % 4 * 5}}, 6), i % 2 ? 0xc89058 : 0x8a5a30);
        p.outline({0x1c1428, .9}, 1);
        place(c, p.canvas, 5);
    }, foot, zoom)(picture);
}

}  // namespace crests

void sunriseCrests(Layer& picture, Scene scene) {
    using crests::sun;
    sky(picture, {{0, 0x34487c}, {.25, 0x8a88b4}, {.45, 0xf7b48c}, {.62, 0xffdca8}, {1, 0xf7b48c}}, {sun, 0xffe0a8, .7},
        {.colour = 0xffd0b8, .amount = .3, .stretch = 5, .lowest = 330, .seed = 12});
    rays(picture, sun, 0xffe8c0, .22, 560);
    painted(disc(sun, 44), around(sun, 44, {0xffffff, 0xfffbe0, 0xffe8a0}))(picture);
    ridge(picture, {.y = 410, .height = 34, .width = 70, .crest = 0xb490a8, .foot = 0xf7c4a4, .roughness = .5, .seed = 4});
    Dice dice(11);
    for (const Point top : Line{"340,352 640,340 220,300 770,286"}) crests::peak(picture, top, 260, 0x7478a8, 0xffc0a0, dice);
    mist(picture, 400, 560, 0xffd8c0, .8);
    for (const Point top : Line{"70,216 900,236"}) crests::peak(picture, top, 330, 0x3c5080, 0xf7a880, dice);
    mist(picture, 500, 600, 0xe8b8b4, .5, 33);
    painted(plate(0, 560, 960, 80), down(560, 640, {{0, {0x5a6a98, 0}}, {1, 0x4a5a88}}))(picture);
    ridge(picture, {.y = 600, .height = 34, .width = 90, .crest = 0x26324f, .foot = 0x161e34, .roughness = .5, .seed = 6});
    settle(picture, scene, 0x26324f);
    crests::eyrie(picture, {130, 610}, .86);
    enter(picture, greeter::divingKestrel, {812, 336}, .8, 0x2a1c24, {0xffe8b0, .7});
}

}  // namespace art
