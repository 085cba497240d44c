// A sunny bath hall, all of it laid in small stones.
#include "media/fourd/FourDLook.h"
#include "media/parts/Scenery.h"

#include <algorithm>

namespace art {

// Each stone takes the colour that the picture has in its middle; grout shows between them.
static void inStones(Layer& picture, double stone) {
    const Layer drawn = picture;
    const Point origin = drawn.unitsAt(0, 0);
    const auto colourAt = [&](Point at) {
        const int column = std::clamp(int((at.x - origin.x) * drawn.scale()), 0, drawn.columns() - 1);
        const std::uint32_t pixel = drawn.row(std::clamp(int((at.y - origin.y) * drawn.scale()), 0, drawn.rows() - 1))[column];
        return Colour(pixel & 0xffffff, (pixel >> 24) / 255.);
    };
    const Point end = drawn.unitsAt(drawn.columns(), drawn.rows());
    tint(picture, filled(Colour(0x3a3a34, .55)));
    Dice dice(7);
    for (double y = origin.y; y < end.y; y += stone)
        for (double x = origin.x - dice.between(0, stone); x < end.x; x += stone) {
            const Point middle{x + stone / 2, y + stone / 2};
            const Colour colour = colourAt(middle) * dice.between(.9, 1.1);
            const Shape shape = turned(plate(x + .5, y + .5, stone - 1, stone - 1, stone * .16), middle, dice.between(-.08, .08));
            if (colourAt(middle).a > .9) painted(shape, alpha(colour, 1))(picture);
        }
}

static void bathHall(cairo_t* c) {
    Layer hall(c);
    filled(down(60, 470, {0xffe2a8, 0xf6b868}))(hall);
    for (const double x : {0., 240., 480., 720., 960.}) {
        const Shape arch = together({disc({x, 230}, 92), plate(x - 92, 230, 184, 240)});
        drawn(arch, 0xd0582a, 26)(hall);
        painted(arch, down(130, 470, {0x58c8f0, 0xd8f6f0, 0x2aa8b8}), painted(disc({26, 220}, 30), 0xffe060))(hall);
    }
    painted(plate(0, 450, 960, 26), 0xfff4dc)(hall);
    painted(plate(0, 476, 960, 170), down(476, 640, {0x28c4c4, 0x0a5c70}))(hall);
    for (int wave = 0; wave < 26; ++wave) drawn(arc({wave * 76. - wave / 13 * 950, 500. + wave / 13 * 34}, 24, .3, pi - .3), 0xc8fff4, 7)(hall);
    inStones(hall, 8);
    hall.put(c);
    added(painted(facet({{0, 60}, {220, 60}, {620, 640}, {200, 640}}), down(60, 640, {{0, {0xfff0c0, .22}}, {1, {0xfff0c0, 0}}})))(c);
}

static void waveMeander(cairo_t* c, const Area& band) {
    painted(plate(band), 0xfff4dc)(c);
    const double h = band.h, foot = band.y + h;
    for (double x = band.x; x < band.x + band.w; x += h * 1.8)
        painted(blob({{x, foot, corner}, {x + h * .6, band.y + h * .3}, {x + h * 1.2, band.y + h * .12}, {x + h * 1.5, band.y + h * .45, corner},
                      {x + h * 1.1, band.y + h * .55}, {x + h * 1.8, foot, corner}}), 0xe8642a)(c);
}

static void stoneBorder(cairo_t* c, const Area& a) {
    const Line way{{a.x, a.y, corner}, {a.x + a.w, a.y, corner}, {a.x + a.w, a.y + a.h, corner}, {a.x, a.y + a.h, corner}, {a.x, a.y, corner}};
    drawn(curve(way), 0x4a4438, 12)(c);
    for (int i = 0; const Point at : placesAlong(way, 10.5))
        painted(plate(at.x - 4.5, at.y - 4.5, 9, 9, 1.6), Colour(i++ % 4 < 2 ? 0xfff4dc : 0xff8f42) * (.88 + .2 * noise(at.x, at.y)))(c);
}

// She pours numbers out of her amphora.
static void waterBearer(cairo_t* c, Point at) {
    const auto laid = [at](const Shape& shape) { return moved(shape, at); };
    painted(laid(blob("-18,36 | -30,110 -34,220 -26,300 | 30,300 | 36,220 26,110 16,36 |")),
        along(at - Point{34, 0}, at + Point{34, 0}, {0xfff8e8, 0xe0b8f0, 0x8a4ac0}))(c);
    for (const double x : {-16., 0., 16.}) drawn(laid(curve({{x * .6, 60}, {x, 170}, {x * 1.4, 296}})), 0x7a3cb0, 5)(c);
    painted(laid(plate(-26, 112, 52, 11)), 0xffc83c)(c);
    painted(laid(together({disc({0, 8}, 20), plate(-7, 20, 14, 20)})), 0xf0b888)(c);
    painted(laid(blob("-23,8 -20,-14 0,-22 20,-14 23,8 | 14,-2 -12,-4 |")), 0x5a2814)(c);
    painted(laid(plate(-22, -8, 44, 6)), 0xffc83c)(c);
    for (const double x : {-7., 8.}) painted(laid(disc({x, 8}, 3)), 0x2a1410)(c);
    drawn(laid(arc({0, 13}, 7, .3, pi - .3)), 0xb02830, 3)(c);
    painted(laid(together({wire("-18,52 -34,80 -14,98", 12), wire("18,52 34,78 18,98", 12)})), 0xf0b888)(c);
    painted(laid(blob("-16,84 | 16,76 | 30,104 20,136 4,146 | -16,130 -24,106")), down(at.y + 76, at.y + 146, {0xff9a4a, 0xb84820}),
        drawn(laid(curve("-22,108 2,114 28,104")), 0x2a1410, 6))(c);
    for (int drop = 0; drop < 6; ++drop) {
        const Point ball = at + Point{-22. + 9 * (drop % 3), 166. + 22 * drop};
        painted(disc(ball, 12), drop % 2 ? 0xffc83c : 0x2ac4d8)(c);
        painted(lettering(std::to_string(drop * 3 % 10), {typeface::heavy, 16}, ball), 0x10283c)(c);
    }
}

static void dolphin(cairo_t* c, Point at, double size, double turn) {
    const auto laid = [=](const Shape& shape) { return moved(scaled(turned(shape, {}, turn), {}, size, size), at); };
    painted(laid(together({blob("-66,6 | -54,-8 -30,-24 4,-26 34,-14 52,14 60,44 | 40,26 10,16 -20,16 -44,16 |"), facet("56,36 82,40 66,58"),
        facet("56,36 44,66 66,56"), facet("-2,-24 20,-46 22,-18")})),
            along(at - Point{0, 40 * size}, at + Point{0, 40 * size}, {0x7ae8f8, 0x1c7cc8, 0x0c3c80}))(c);
    painted(laid(blob("-58,8 | -30,6 4,8 30,22 | 0,16 -30,15 |")), 0xfff4dc)(c);
    painted(laid(disc({-38, -4}, 3.6)), 0x101c30)(c);
}

// The sun rises out of the sea, and dolphins leap through it.
static void sunriseSea(Layer& stage, const Area& area) {
    const Point sun{area.x + area.w / 2, area.y + area.h * .62};
    clipped(plate(area, 12), [&](cairo_t* c) {
        for (int ray = 0; ray < 28; ++ray) {
            const double way = ray * pi / 14;
            painted(facet({sun, polar(sun, way - .06, ray % 2 ? 162 : 148), polar(sun, way + .06, ray % 2 ? 162 : 148)}),
                {ray % 2 ? 0xffd860u : 0xff9a3cu, .75})(c);
        }
        painted(disc(sun, 116), 0xd85a1c)(c), painted(disc(sun, 108), 0xffe070)(c), painted(disc(sun, 84), 0xffb83c)(c);
        for (const double x : {-32., 32.}) painted(disc(sun + Point{x, -22}, 9), 0x7a2c10)(c);
        drawn(arc(sun + Point{0, -8}, 40, .4, pi - .4), 0x7a2c10, 8)(c);
        painted(plate(area.x, sun.y + 26, area.w, 200), down(sun.y + 26, area.y + area.h, {0x2ac4d8, 0x0c5a90}))(c);
        for (int row = 0; row < 4; ++row)
            for (double x = area.x + 24 * (row % 2); x < area.x + area.w; x += 48) drawn(arc({x, sun.y + 40 + 22. * row}, 17, pi + .3, 2 * pi - .3), 0xd8fff4,
                6)(c);
        dolphin(c, sun + Point{-190, 0}, 1.25, -.2);
        dolphin(c, sun + Point{196, 4}, 1.05, .1);
        dolphin(c, sun + Point{10, 58}, .9, .3);
    })(stage);
}

FourDLook mosaicLook() {
    return {.glass = {0x7ae8e0, 0x0c626c, 0x042c38},
            .button = {0x8afff0, 0x14a0a8, 0x064a5c},
            .accent = {0xe4b8ff, 0x9440e0, 0x3e1480},
            .metal = &metal::bronze,
            .scene = bathHall,
            .band = waveMeander,
            .border = stoneBorder,
            .paper = {0xffffff, 0xf0e6d0, 0x8a8070},
            .sides = [](cairo_t* c, const Area& a) {
                Layer figures(c, a);
                waterBearer(figures, {a.x + 35, a.y + 56});
                dolphin(figures, {a.x + a.w - 36, a.y + 130}, .56, 1.1);
                painted(disc({a.x + a.w - 36, a.y + 62}, 24), 0xff9a3c, painted(disc({a.x + a.w - 36, a.y + 62}, 15), 0xfff4dc))(figures);
                dolphin(figures, {a.x + a.w - 45, a.y + 260}, .56, -1.2);
                inStones(figures, 4.4);
                shadow(c, figures, 0x06282c, {0, 0}, 2, 3);
                figures.put(c);
            },
            .show = sunriseSea,
            .finish = [](Layer& emblem) { inStones(emblem, 4.4); }};
}

}  // namespace art
