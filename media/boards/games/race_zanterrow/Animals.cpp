#include "media/boards/games/race_zanterrow/Parts.h"
#include "media/paint/Noise.h"
#include "media/parts/Smoke.h"

namespace art::race_zanterrow {

const Hue& skinOf(int racer) {
    static constexpr Hue skins[] = {{0x9ad8ff, 0x2a84f0, 0x10389a}, {0xdcb0ff, 0x9448e8, 0x441688}, {0xd0ff78, 0x58c828, 0x1a6a1c},
                                    {0xfff8a8, 0xfacc18, 0xa86806}, {0xffc8e4, 0xf860a8, 0x981c60}};
    return skins[racer - 1];
}

static Shape foot(Point ankle, double angle, double length) {
    std::vector<Shape> toes;
    for (const double spread : {-.6, 0., .6}) {
        const Point tip = polar(ankle, angle + spread, length);
        toes.insert(toes.end(), {wire({ankle, tip}, length * .3), disc(tip, length * .24)});
    }
    return together(toes);
}

void sittingFrog(Figure& figure, const Hue& hue, double breath, const Paint* skin) {
    const Paint paint = skin ? *skin : down(4, 100, {{0, hue.light}, {.35, hue.body}, {1, mix(hue.body, hue.deep, .6)}});
    const auto both = [](const Shape& shape) { return together({shape, mirrored(shape, 50)}); };
    figure.add(matter::wax, both(together({oval({22, 66}, 12, 18, -.5), foot({20, 80}, 2.9, 13)})), paint);
    figure.add(matter::wax, oval({50, 62}, 25, 23), paint, painted(oval({50, 66}, 15 + breath, 17), 0xfff6d8));
    figure.add(matter::wax, both(together({strand("31,54 32,68 38,79", 10, 6), foot({38, 78}, 1.8, 8)})), paint);
    figure.add(matter::wax, together({oval({50, 36}, 34, 20 + breath), both(disc({31, 18}, 14))}), paint,
               all({painted(oval({50, 56}, 26, 11 + breath), 0xfff6d8), painted(both(oval({25, 39}, 5, 3.4)), {0xff5a6a, .5})}));
    figure.mark(painted(blob("29,38 | 50,42 71,38 | 62,48 50,51 38,48"), 0x6a0c24, painted(oval({50, 52}, 10, 5.4), 0xff7088)));
    figure.mark(both(disc({46, 31}, 1.2)), hue.deep);
    for (const double x : {31., 69.}) {
        figure.add(matter::porcelain, disc({x, 18}, 10), white);
        figure.mark(all({painted(disc({x + (x < 50 ? 1. : -2.), 19}, 5.8), 0x140c20), painted(disc({x - 2, 16.4}, 2.2), white)}));
    }
}

void swimmingFrog(Figure& figure, const Hue& hue, double phase) {
    const double kick = .5 - .5 * std::cos(2 * pi * phase);
    const Paint paint = around({52, 50}, 90, {{0, mix(hue.light, hue.body, .3)}, {.35, hue.body}, {1, mix(hue.body, hue.deep, .5)}});
    for (const double side : {-1., 1.}) {
        const auto at = [side](double x, double out) { return Point{x, 55.5 + side * out}; };
        const Point hip = at(84, 9), knee = at(lerp(78, 108, kick), lerp(35, 21, kick)), ankle = at(lerp(106, 133, kick), lerp(20, 13, kick));
        figure.add(matter::wax, together({strand({knee, between(knee, ankle, .5), ankle}, 13, 6), foot(ankle, side * lerp(.9, .15, kick), 15)}), paint);
        figure.add(matter::wax, together({strand({hip, between(hip, knee, .5), knee}, 21, 13), disc(knee, 6.6)}), paint);
        const Point hand = at(lerp(34, 60, kick), lerp(37, 35, kick));
        figure.add(matter::wax, together({wire({at(50, 14), at(lerp(49, 54, kick), 29), hand}, 7), foot(hand, side * lerp(2.7, 1, kick), 9)}), paint);
    }
    figure.add(matter::wax, blob("6,55.5 14,40 34,33 60,33 86,42 96,55.5 86,69 60,78 34,78 14,71"), paint, [&](cairo_t* c) {
        for (const Point spot : Line{"52,45 66,52 56,64 78,60 74,44 44,56"}) painted(oval(spot, 4.6, 3.4), alpha(hue.deep, .45))(c);
        for (const double y : {52., 59.}) painted(disc({12, y}, 1.2), hue.deep)(c);
    });
    for (const double y : {40., 71.}) {
        figure.add(matter::wax, disc({28, y}, 11), hue.body);
        figure.add(matter::porcelain, disc({26, y}, 8), white, all({painted(disc({23, y}, 4.8), 0x140c20), painted(disc({22, y - 2}, 1.6), white)}));
    }
}

void wake(Layer& water, double phase) {
    const double kick = .5 - .5 * std::cos(2 * pi * phase);
    const Paint foam = along({4, 0}, {152, 0}, {{0, {0xffffff, .9}}, {.5, {0xe8fffc, .6}}, {1, {0xc8fff4, 0}}});
    painted(blob({{6, 55.5}, {50, 20 - 4 * kick}, {152, 6, corner}, {152, 105, corner}, {50, 91 + 4 * kick}}),
            along({4, 0}, {152, 0}, {{0, {0x043c50, .5}}, {1, {0x043c50, 0}}}))(water);
    for (const double side : {-1., 1.})
        for (const double out : {1., .72})
            painted(strand({{16, 55.5 + side * 14}, {40, 55.5 + side * 30 * out}, {90, 55.5 + side * (41 + 4 * kick) * out}, {152, 55.5 + side * 50 * out}}, 5 * out, 1.4), foam)(water);
}

void splash(Layer& water, double phase) {
    const double kick = .5 - .5 * std::cos(2 * pi * phase);
    for (const double side : {-1., 1.})
        vapour(water, {.middle = {lerp(114, 136, kick), 55.5 + side * lerp(24, 13, kick)}, .halfWidth = 13 + 6 * kick, .halfHeight = 9 + 6 * kick,
                       .lit = 0xffffff, .shaded = 0x8cdce8, .strength = .5 + .45 * kick, .seed = int(8 * phase)});
    for (int drop = 0; drop < 12; ++drop) {
        const Point at{lerp(104, 150, noise(drop * 3.1, phase * 8)), lerp(16, 96, noise(phase * 8, drop * 2.3))};
        painted(disc(at, 1 + 1.6 * kick * noise(drop, 3)), {0xffffff, .9})(water);
    }
}

void fish(Figure& figure, int kind, double phase) {
    constexpr Colour colours[][2] = {{0xff7a1c, 0xffffff}, {0xf8f4ec, 0xe8301c}, {0xffc828, 0xff8a14}, {0x34405c, 0xff9a3c}};
    const auto [body, patch] = colours[kind - 1];
    const double sway = 5 * std::sin(2 * pi * phase);
    figure.add(matter::petal, together({leaf({48, 18 + sway * .4}, {66, 11 + sway}, 3.4), leaf({48, 18 + sway * .4}, {66, 25 + sway}, 3.4),
                                        leaf({20, 14}, {28, 3}, 3), leaf({20, 22}, {28, 33}, 3)}), mix(body, white, .4));
    figure.add(matter::wax, blob({{4, 18}, {12, 11}, {28, 11}, {52, 18 + sway * .5, corner}, {28, 25}, {12, 25}}), body,
               painted(together({oval({18, 16}, 6, 5), oval({34, 21}, 6, 4)}), patch));
    figure.mark(together({disc({9, 14.4}, 1.2), disc({9, 21.6}, 1.2)}), 0x101020);
}

void fly(Figure& figure, double phase) {
    const double lift = phase < .5 ? 0 : 9;
    figure.add(matter::lacquered, oval({29, 38}, 13, 9, -.2), 0x2c3c5c, drawn(rungs("18,40 40,36", 18, 18, 3), 0x64d8b0, 1.6));
    figure.add(matter::glass, together({leaf({37, 32}, {14, 12 + lift}, 6), leaf({37, 32}, {34, 8 + lift}, 5.4)}), {0xe0f8ff, .9});
    figure.add(matter::lacquered, disc({44, 35}, 8), 0x2c3c5c);
    figure.add(matter::gem, together({disc({48, 31}, 5), disc({42, 30}, 4.4)}), 0xf03428);
    figure.mark(drawn(together({curve("28,46 25,53"), curve("34,45 34,53"), curve("40,43 43,51")}), 0x141828, 1.4));
}

}  // namespace art::race_zanterrow
