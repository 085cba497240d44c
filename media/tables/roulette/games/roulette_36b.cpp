// Inlaid rosewood, in a library.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Plants.h"
#include "media/tables/roulette/RouletteArt.h"
#include "media/tables/roulette/Wheel.h"

namespace art::roulette_36b {

namespace {

const Tones rosewood{0xb0503c, 0x6a2018, 0x34090a};

void roses(cairo_t* c) {
    for (int ring = 0; ring < 3; ring++)
        for (int i = 0; i < 5; i++) {
            const double angle = i * 2 * pi / 5 + ring * .6, far = 30 - ring * 10.;
            painted(oval(polar({60, 60}, angle, far * .62), far * .52, far * .40, angle), woven)(c);
        }
    for (double angle : {.4, 2.5, 4.6})
        painted(leaf(polar({60, 60}, angle, 28), polar({60, 60}, angle, 50), 7), woven)(c);
}

void carvedQueen(Figure& figure) {
    const Tones rosewood{0xffb4a0, 0xc04a48, 0x6a1820};
    roulette::foot(figure, metal::roseGold);
    figure.add(matter::lacquered, blob("16,47 | 20,38 24,30 22,20 | 33,20 31,30 35,38 39,47 |"),
               along({16, 20}, {40, 46}, rosewood));
    figure.add(matter::forged(metal::roseGold, 1), oval({27.5, 20.5}, 8.5, 2.6));
    figure.add(matter::cast(metal::roseGold), facet("20,19 16,6 22.5,12 27.5,3 32.5,12 39,6 35,19"));
    for (const Point jewel : {Point{16, 6}, {27.5, 3.4}, {39, 6}})
        figure.add(matter::pearl, disc(jewel, 2.2), 0xffe4ec);
    figure.outline({0x2c080c, .95}, 1.4);
}

// Carved from rosewood and gilt at its edges.
void carvedRose(cairo_t* c) {
    painted(disc({}, 50), around({}, 50, {0x5a1020, 0x38060f, 0x1c0208}))(c);
    for (int i = 0; i < 10; i++) painted(leaf(polar({}, i * pi / 5, 24), polar({}, i * pi / 5, 49), 8), down(-50, 50, {0x4aa06a, 0x0c4a2a}))(c);
    for (const auto& [far, size, count] : {std::tuple{27., 17., 7}, {18., 14., 6}, {10., 10., 5}})
        for (int i = 0; i < count; i++) {
            const double angle = i * 2 * pi / count + far;
            const Shape petal = oval(polar({}, angle, far), size * .8, size, angle);
            painted(petal, around({}, far + size, {0x7a0c2c, 0xd83c64, 0xffa8b8}))(c);
            drawn(petal, {0xffd8b0, .8}, 1.2)(c);
        }
}

void candle(Figure& p) {
    p.add(matter::cast(metal::brass), strand("34,100 34,70", 9, 5));
    p.add(matter::cast(metal::brass), oval({34, 69}, 11, 4));
    p.add(matter::porcelain, plate(28, 38, 12, 32, 3), along({28, 0}, {40, 0}, {0xfff4dc, 0xf4d8b0, 0xa87858}));
    p.add(matter::porcelain, blob("28,40 | 26,50 29,54 | 31,46 32,40 |"), 0xffeccc);  // wax running down
    p.add(matter::gem, blob("34,36 | 27,28 30,18 35,6 | 40,18 41,28"), down(6, 36, {0xff7a1a, 0xffc83a, 0xfffbe0}));
    p.lamp({34, 24}, 26, {0xffc860, .65});
}

void rose(Figure& p, Point at, double size) {
    const Colour shade = 0x0c4a2a, light = 0x7ad86a;
    greenLeaf(p, at, at + Point{-1.5, .5} * size, size * .42, {shade, light}, 2);
    greenLeaf(p, at, at + Point{.4, -1.5} * size, size * .40, {shade, light}, 2);
    const Tones rows[] = {
        {0x8a0c34, 0xe84a78, 0xffb0c8}, {0x9c0f3c, 0xf05a88, 0xffc0d4}, {0xb01848, 0xff7aa0, 0xffd8e4}};
    for (int row = 0; row < 3; row++) {
        int count = 6 - row;
        double far = size * (.56 - .2 * row), wide = size * (.62 - .1 * row);
        for (int i = 0; i < count; i++) {
            double a = i * 2 * pi / count + row * .7;
            p.add(matter::petal, oval(at + dial(a, far), wide, wide * .8, a),
                  along(at, at + dial(a, 1.1 * size), rows[row]));
        }
    }
    p.add(matter::petal, disc(at, size * .24), 0xd0245a);
    Line curl{at + Point{-.12, 0} * size, at + Point{0, -.13} * size, at + Point{.12, .02} * size,
              at + Point{0, .1} * size};
    p.mark([&](cairo_t* c) { drawn(curve(curl), 0x6a0828, 1.4)(c); });
}

// Inlaid rosewood between a candle and a rose.
void hero(Figure& p) {
    candle(p);
    const WheelLook rosewood{.pockets = 37,
                             .metal = metal::roseGold,
                             .rim = {0xd8707a, 0x8a2c3a, 0x3c0e18},
                             .cone = {0xffc0b8, 0xb04a5c, 0x5a1a2a},
                             .red = 0xe84a78,
                             .black = 0x3a1420,
                             .zero = 0x3a9a5a};
    wheelAtRest(p, rosewood, {96, 76}, 66, 21);
    rose(p, {146, 100}, 19);
}

}  // namespace

GameLook tile() { return {"roulette_36b", "Rosewood Roulette", 0xc4617a, 0xffd0c0, metal::roseGold, hero, typeface::romance, "红木轮盘",
                          "Roulette Gỗ Trắc", {}, "รูเล็ต ไม้พะยูง"}; }

roulette::Look look() {
    return {{"roulette_36b", 0x8c2846, 0x2c0616, 0xffe48a, &metal::roseGold, wooden(rosewood), roses, typeface::romance},
            rosewood, carvedQueen, {}, carvedRose};
}

}  // namespace art::roulette_36b
