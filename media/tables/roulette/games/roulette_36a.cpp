// Blue marble, on a terrace by the bay.
#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Noise.h"
#include "media/tables/roulette/RouletteArt.h"
#include "media/tables/roulette/Wheel.h"

namespace art::roulette_36a {

namespace {

const Tones silver{0xffffff, 0xc4d2ea, 0x6c80a4};

// A ship's compass afloat under glass.
void compass(cairo_t* c) {
    painted(disc({}, 50), around({-14, -18}, {}, 52, {0xffffff, 0xc4d2ea, 0x5c7098}))(c);
    painted(disc({}, 44), around({-12, -16}, {}, 46, {0x8ad0ff, 0x1c60cc, 0x061c54}))(c);
    painted(disc({}, 36), around({-8, -10}, {}, 38, {0xffffff, 0xf4f0e0, 0xc8c0a8}))(c);
    for (int i = 0; i < 32; i++) drawn(curve({polar({}, i * pi / 16, i % 4 ? 32 : 29), polar({}, i * pi / 16, 35)}), 0x1c2c5c, i % 4 ? .8 : 1.8)(c);
    for (const int first : {1, 0})
        for (int i = first; i < 8; i += 2) {
            const double angle = i * pi / 4;
            const Point tip = polar({}, angle, first ? 18 : 28);
            painted(facet({{0, 0}, polar({}, angle - pi / 4, 7), tip}), first ? 0x8ca4cc : 0x2c4484)(c);
            painted(facet({{0, 0}, polar({}, angle + pi / 4, 7), tip}), first ? 0xc8d8f0 : 0x6a88c8)(c);
        }
    painted(facet("1.5,3 -5,2 -2,-33"), {0, .35})(c);
    painted(facet("-4,0 4,0 0,-34"), 0xe82838)(c);
    painted(facet("-4,0 4,0 0,30"), 0xf4f8ff)(c);
    drawn(facet("-4,0 0,-34 4,0 0,30"), 0x1c2440, .9)(c);
    painted(oval({-10, -22}, 22, 12, -.5), {0xffffff, .34})(c);
}

// Small glass tiles with their joints, no two alike.
void mosaic(cairo_t* c, const Area& area, double side, int seed) {
    Dice chance(seed);
    for (double y = area.y; y < area.y + area.h; y += side)
        for (double x = area.x; x < area.x + area.w; x += side) {
            const double light = chance.between(-1, 1);
            painted(plate(x + .7, y + .7, side - 1.4, side - 1.4, 1.4), light > 0 ? Colour(0xffffff, light * .15) : Colour(0x000818, -light * .26))(c);
        }
    std::vector<Shape> joints;
    for (double y = area.y; y < area.y + area.h; y += side) joints.push_back(plate(area.x, y - .6, area.w, 1.2));
    for (double x = area.x; x < area.x + area.w; x += side) joints.push_back(plate(x - .6, area.y, 1.2, area.h));
    painted(together(joints), {0xe8f4ff, .3})(c);
}

void tiles(cairo_t* c, const Area& field, int number) { mosaic(c, field, 11.4, number + 2); }

void poolFloor(Layer& cloth) {
    filled(along({0, 70}, {960, 640}, {0x48c8dc, 0x1c88c0, 0x0c4c90, 0x082c64}))(cloth);
    mosaic(cloth, {0, 70, 960, 570}, 14, 1);
}

// One net of sunlight over all of it, brighter at the upper left; deep water at the lower right.
void sunNet(cairo_t* c) {
    Layer water(c, Area{12, 141, 936, 430});
    perPixel(water, [](double x, double y) {
        const double bent = 46 * noise(x / 120, y / 120, 3), near = shardAt((x + bent) / 118, (y + bent * .7) / 84, 5).edge;
        const double light = std::pow(1 - std::min(1., near * 3.6), 3), deep = smooth(0, 1, (x + y * .8 - 250) / 1150);
        return mix(Colour(.88, 1, 1, .62 * light * (1.15 - deep)), Colour(0, .06, .2, .42 * deep), light > .2 ? 0 : deep);
    });
    water.put(c);
}

// Silver and blue, a white sail behind it.
void hero(Figure& p) {
    p.add(matter::wood, strand("92,100 92,2", 4, 2.6), down(2, 90, {0xf0d8b0, 0x8a6a48}));
    Shape mainsail = blob("95,4 | 126,30 150,66 | 120,76 95,74 |"),
          foresail = blob("89,12 | 64,38 34,62 | 66,74 89,74 |");
    p.add(matter::cloth, mainsail, along({94, 10}, {146, 78}, {0xffffff, 0xf4f8ff, 0xa8c4e8}));
    p.add(matter::cloth, foresail, along({90, 10}, {42, 78}, {0xffffff, 0xdce8fa, 0x88a8d8}));
    p.add(matter::cloth, blob("92,2 | 104,6 116,4 | 104,12 92,12 |"), 0xe83a3a);
    const WheelLook marble{.pockets = 37,
                           .metal = metal::seaSilver,
                           .rim = {0xffffff, 0xc8d6e6, 0x7a8ea8},
                           .cone = {0x8ad0ff, 0x2a6ac8, 0x0c2a6a},
                           .red = 0x2a8af0,
                           .black = 0x0e2a5a,
                           .zero = 0xe8ecf4};
    wheelAtRest(p, marble, {90, 76}, 66, 21);
}

}  // namespace

GameLook tile() { return {"roulette_36a", "Blue Marble Roulette", 0x1f62b8, 0xe6ecf2, metal::seaSilver, hero, typeface::sport, "蓝云石轮盘",
                          "Roulette Cẩm Thạch", {}, "รูเล็ต หินอ่อน"}; }

roulette::Look look() {
    constexpr roulette::Numbers glass{.red = {0xff7c68, 0xe03c38, 0x98181c}, .black = {0x3c6cc8, 0x123080, 0x08184c}, .green = {0x58d8a0, 0x149068, 0x085044},
        .engraving = tiles};
    return {{"roulette_36a", 0x2c98c8, 0x0a3c78, 0x9fe4ff, &metal::silver, marble(0xf0f6fc, 0xa8bcd4), {}, typeface::sport},
            silver, compass, glass, poolFloor, sunNet, true};
}

}  // namespace art::roulette_36a
