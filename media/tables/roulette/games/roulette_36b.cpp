// Inlaid rosewood, in a library.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/tables/roulette/RouletteArt.h"
#include "media/tables/roulette/Wheel.h"

namespace art::roulette_36b {

namespace {

const Tones rosewood{0xb0503c, 0x6a2018, 0x34090a};

// A camellia of porcelain: curled petals, the outer ones first, each with light on its edge and shade at its root.
void camellia(cairo_t* c) {
    painted(disc({}, 50), around({}, 50, {0x5a1020, 0x38060f, 0x1c0208}))(c);
    for (int i = 0; i < 8; i++) {
        const Shape leaf = art::leaf(polar({}, i * pi / 4 + .2, 20), polar({}, i * pi / 4 + .2, 50), 10, 3);
        painted(leaf, around({}, 50, {0x063c20, 0x2c8c54, 0x8ad8a0}))(c);
        drawn(curve({polar({}, i * pi / 4 + .2, 30), polar({}, i * pi / 4 + .2, 47)}), {0xd0ffd8, .5}, .8)(c);
    }
    const std::tuple<double, double, int> rows[] = {{44, 17, 8}, {36, 15, 7}, {28, 12.5, 6}, {20, 10, 5}, {13, 7, 4}};
    for (int row = 0; const auto& [far, half, count] : rows) {
        row++;
        for (int i = 0; i < count; i++) {
            const double angle = i * 2 * pi / count + row * .62;
            const auto at = [&](double out, double aside) { return polar(polar({}, angle, far * out), angle + pi / 2, half * aside); };
            const Shape petal = blob({{at(.1, -.4)}, at(.6, -1), at(.94, -.72), at(1, -.2), at(.95, .1), at(1, .4), at(.9, .85), at(.55, 1), {at(.1, .4)}});
            painted(moved(petal, {.8, 1.4}), {0x4a0420, .5})(c);
            painted(petal, around({}, far * .25, far, {{0, 0x8c0c3c}, {.45, 0xe8487c}, {.8, 0xffa0bc}, {1, 0xfff0f0}}))(c);
            drawn(curve({at(.94, -.72), at(1, -.2), at(.95, .1), at(1, .4), at(.9, .85)}), {0xfffaf4, .9}, 1.1)(c);
        }
    }
    painted(disc({}, 6), around({-1, -2}, 7, {0xffc0d0, 0xd83468, 0x7a0c34}))(c);
    for (const Point dew : {Point{-22, -18}, {18, 26}, {30, -8}, {-8, 34}}) {
        painted(disc(dew, 2.1), {0xffffff, .5})(c);
        painted(disc(dew - Point{.6, .7}, .8), white)(c);
    }
}

// Warm bulbs all around, as on a star's mirror; their light falls off towards the middle.
void mirrorBulbs(cairo_t* c) {
    std::vector<Point> bulbs;
    for (double y = 164; y < 520; y += 34) bulbs.push_back({22, y}), bulbs.push_back({951, y});
    for (double x = 34; x < 950; x += 35.6) bulbs.push_back({x, 544});
    filled(around({480, 330}, 560, {{0, {0x10020c, .5}}, {.55, {0x10020c, .22}}, {.8, {0x10020c, 0}}, {1, {0x10020c, 0}}}))(c);
    for (const Point at : bulbs) glowSpot(c, at, 92, {0xff9c48, .34});
    Figure lamps(c, Area{0, 130, 960, 440});
    for (const Point at : bulbs) {
        lamps.add(matter::cast(metal::roseGold), disc(at, 10));
        lamps.mark(disc(at, 7.8), around(at - Point{1.5, 2}, 9, {0xffffff, 0xfff8d8, 0xffd078}));
    }
    lamps.canvas.put(c);
    for (const Point at : bulbs) glowSpot(c, at, 20, {0xffe0a0, .8});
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
    constexpr roulette::Numbers velvet{.red = {0xd84870, 0x98143c, 0x50061c}, .black = {0x443844, 0x18101a, 0x060406}, .green = {0x2c9468, 0x0c5438, 0x04281c}};
    return {{"roulette_36b", 0x4c1838, 0x180612, 0xffe48a, &metal::roseGold, polished({0x4c3a48, 0x180e18, 0x080408}), {}, typeface::romance},
            rosewood, camellia, velvet, nullptr, mirrorBulbs};
}

}  // namespace art::roulette_36b
