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

FourDLook mosaicLook() {
    return {.glass = {0x7ae8e0, 0x0c626c, 0x042c38},
            .button = {0x8afff0, 0x14a0a8, 0x064a5c},
            .accent = {0xe4b8ff, 0x9440e0, 0x3e1480},
            .metal = &metal::bronze,
            .scene = bathHall,
            .band = waveMeander,
            .border = stoneBorder,
            .finish = [](Layer& emblem) { inStones(emblem, 4.4); }};
}

}  // namespace art
