#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Scenery.h"
#include "media/parts/Wings.h"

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

// Long quills from the wrist, shorter ones along the arm, and three rows of small feathers over both.
void falconWing(Figure& p, Point shoulder, double way) {
    const Point wrist = shoulder + Point{way * 50, -40};
    const Colour rust = 0xd87838, dark = 0x34262c;
    for (int i = 8; i >= 0; --i) {
        const double reach = 104 - std::abs(i - 2.2) * 5.5;
        const Point tip = wrist + dial(way * (.5 + i * .17), reach);
        feather(p, {wrist, tip, 9, mix(rust, dark, .55 - i * .04), dark, way * 9});
    }
    for (int i = 0; i < 7; ++i) {
        const Point root = between(wrist, shoulder, i / 6.5), tip = root + dial(way * (1.95 + i * .13), 62 - i * 2);
        feather(p, {root, tip, 9, rust * .8, mix(rust, dark, .6), way * 4});
    }
    for (int row = 0; row < 3; ++row)
        for (int i = 9; i >= 0; --i) {
            const Point root = between(shoulder, wrist, i / 9.) + dial(way * 2.2, 4 - row * 2.), tip = root + dial(way * (2.3 - i * .12), 36 - row * 10);
            feather(p, {root, tip, 7, mix(rust, 0xffc080, row * .22), mix(rust, dark, .4 - row * .12), way * 2});
        }
    p.add(matter::feather, strand({shoulder, between(shoulder, wrist, .55) + Point{0, -5}, wrist + Point{way * 3, 2}}, 15, 8), 0xe89a58);
}

// It banks towards the player, its wings raised and its tail spread, with the sun behind it.
void kestrel(cairo_t* c) {
    Figure p(c, {-190, -160, 380, 290});
    for (int i = -4; i <= 4; ++i) {
        const Point tip = Point{0, 20} + dial(pi + i * .15, 76 - std::abs(i) * 3);
        p.add(matter::feather, leaf({0, 16}, tip, 9),
              along({0, 0}, tip, {{0, 0x6a7cac}, {.74, 0xb8c4dc}, {.78, 0x1c2030}, {.92, 0x1c2030}, {.95, white}}));
    }
    for (const double way : {-1., 1.}) falconWing(p, {way * 11, -8}, way);
    for (const double way : {-1., 1.})
        for (const double claw : {-4., 0., 4.})
            p.add(matter::horn, strand({{way * 7, 34}, {way * 7 + claw, 44}, {way * 6 + claw * 1.3, 49}}, 3.4, 1.2), 0xf0b020);
    p.add(matter::feather, blob("0,-24 13,-16 19,4 15,26 0,42 -15,26 -19,4 -13,-16"), down(-24, 42, {0xfff4e0, 0xf4cc98, 0xc88850}), [](cairo_t* c) {
        for (int row = 0; row < 6; ++row)
            for (int i = 0; i < 5 - row % 2; ++i)
                painted(leaf({(i - 2 + row % 2 * .5) * 7, row * 7. - 8}, {(i - 2 + row % 2 * .5) * 6.6, row * 7. - 2}, 1.7), 0x4a2c20)(c);
    });
    p.add(matter::feather, blob("0,-44 11,-40 15,-29 10,-18 0,-14 -10,-18 -15,-29 -11,-40"), down(-44, -14, {0x5a6ea0, 0x8c9cc4, 0xfff0d8}));
    for (const double way : {-1., 1.}) {
        p.mark(leaf({way * 8, -29}, {way * 10, -15}, 2.6), 0x2a3048);  // the dark moustache
        p.mark(disc({way * 6.8, -30.5}, 4.3), 0xffd040);
        p.add(matter::glass, disc({way * 6.8, -30.3}, 3.2), 0x0c0810);
        p.mark(disc({way * 6.8 - 1, -31.6}, .9), white);
        p.mark(drawn(curve({{way * 2.2, -32.6}, {way * 6.6, -35.4}, {way * 11.6, -34.8}}), 0x26304c, 2.2));  // a stern brow
    }
    p.add(matter::horn, blob("-3.4,-29 | 0,-31 3.4,-29 | 2.4,-22 0,-17 | -2.4,-22"), down(-31, -17, {0xffd040, 0x8a98b0, 0x20283c}));
    p.outline({0x2a1c24, .85}, .9);
    shadow(c, p.canvas, {0xffe8b0, .7}, {0, 1.5}, 5);
    p.canvas.put(c);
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
    // Where the word mark and the form stand in the middle, it keeps to the side.
    const bool home = scene == Scene::home;
    placed([&](cairo_t* c) {
        cairo_rotate(c, home ? -.16 : .2);
        crests::kestrel(c);
    }, home ? Point{478, 250} : Point{820, 158}, home ? .87 : .76)(picture);
}

}  // namespace art
