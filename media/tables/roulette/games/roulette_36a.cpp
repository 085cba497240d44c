// Blue marble, on a terrace by the bay.
#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Noise.h"
#include "media/parts/Fowl.h"
#include "media/tables/roulette/Companions.h"
#include "media/tables/roulette/RouletteArt.h"

namespace art::roulette_36a {

namespace {

using namespace roulette;

const Tones silver{0xffffff, 0xc4d2ea, 0x6c80a4};

void waves(cairo_t* c) {
    for (int row = 0; row < 4; row++) {
        const double y = 16 + row * 30;
        drawn(curve({{-4, y}, {26, y - 9}, {56, y}, {60, y}, {90, y + 9}, {124, y}}), woven, 4)(c);
    }
}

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

// A gull in a sailor's cap, landing on its post with a chip in its beak.
void gull(cairo_t* c) {
    Sculpture bird;
    const Colour snow = 0xfafcff, cloud = 0xb8d0f4, tip = 0x20345c;
    bird.mass(finish::wood, 1).turnery(blob("0,17 | 17,18 19,22 | 19,50 | 0,53 |"), {0, 0, -4}, 0xc07c40);
    Mass& rope = bird.mass(finish::cloth, 1);
    for (const double y : {32., 39.}) rope.on(Joint({0, y, -4}, {.nod = pi / 2 - .12})).ring({}, 19.4, 3.2, 0xfff0c8);
    const Joint body({0, -8, 0}, {.tilt = .05});
    const auto far = [](double angle) { return lerp(37, 92, std::pow(std::clamp((angle - .1) / 1.2, 0., 1.), 2.)); };
    for (const double side : {-1., 1.})
        for (const bool covers : {false, true}) {
            Mass& wing = bird.mass(finish::feather, 1).on(body.at({side * 14, -8, covers ? -3. : -8}));
            for (int i = 0; i < 8; i++) {
                const double angle = lerp(.05, 1.3, i / 7.), reach = far(angle) * (covers ? .56 : 1);
                wing.ball({side * std::cos(angle) * reach * .5, -std::sin(angle) * reach * .5, i * .8}, {reach * .54, covers ? 7.5 : 6, 4}, covers ? snow : cloud, side * -angle);
            }
            if (!covers) wing.pattern([=](Vec p, Colour before) { return std::hypot(p.x, p.y) > .84 * far(std::atan2(-p.y, std::abs(p.x))) ? tip : before; });
        }
    bird.mass(finish::feather, 6).on(body).ball({0, 0, 0}, {23, 24, 20}, snow);
    Mass& feet = bird.mass(finish::horn, 1);
    for (const double side : {-1., 1.}) {
        feet.limb({side * 9, 10, 4}, 2.6, {side * 9, 16, 6}, 2.6, 0xff9428);
        for (const double toe : {-5., 0., 5.}) feet.limb({side * 9, 16, 6}, 2.6, {side * 9 + toe, 19, 16}, 2.4, 0xff9428);
    }
    const auto striped = [](Vec p, Colour before) { return std::fmod(p.y + 100, 8) < 3.4 ? Colour(white) : before; };
    bird.mass(finish::cloth, 2).on(Joint({0, -20, 2}, {.nod = pi / 2 - .24})).ring({}, 19, 5.4, 0xe8283c);
    bird.mass(finish::cloth, 3).on(Joint({9, -16, 20}, {.nod = -.1, .tilt = -.24})).plate(plate(-6, 0, 12, 27, 2), 0, 4, 2, 0xe8283c).pattern(striped);

    const double size = 25;
    const Joint head({0, -45, 8}, {.turn = -.2, .tilt = -.06});
    fowlHead(bird, {.joint = head, .size = size, .plumage = snow, .beak = 0xffb820, .tip = 0xf0501c, .length = .74, .deep = .26, .hook = .4, .open = .36, .iris = 0x2c8cf0, .eye = 1.2});
    bird.mass(finish::lacquer, .6).on(head.at({0, 15, 36}, {.nod = -.1})).plate(disc({}, 11.5), 0, 5, 1.6, 0xe82040).picture([](cairo_t* c) {
        for (int i = 0; i < 6; i++) drawn(curve({polar({}, i * pi / 3, 7.6), polar({}, i * pi / 3, 13)}), white, 4.2)(c);
        painted(disc({}, 5.6), 0xfff4dc)(c);
    }, {-13, -13, 26, 26});
    const Joint cap = head.at({0, -19, 0}, {.nod = -.12, .tilt = -.1});
    bird.mass(finish::cloth, 2).on(cap).turnery(blob("0,-17 | 22,-16 28,-9 | 20,-2 0,-2 |"), {}, white);
    bird.mass(finish::silk, .6).on(cap).turnery(blob("0,-5 | 21,-5 21,4 | 0,4 |"), {}, 0x1c4cb8);
    bird.mass(finish::metal, .6).on(cap).plate(star({0, -1}, 5, 6, 2.8), 21, 4, 1.4, 0xffc83c);
    standing(c, bird, {0x0c1838, .9});
}

// A calm sea from above, the sun's net of light on its ground.
void shallows(Layer& cloth) {
    Layer light(cloth);
    perPixel(light, [](double x, double y) {
        const double bent = 18 * noise(x / 60, y / 60, 3), near = shardAt((x + bent) / 46, (y + bent) / 30, 5).edge,
            wide = shardAt((x - bent) / 78, (y + bent) / 52, 9).edge;
        return Colour(.75, .97, 1, .32 * std::pow(1 - std::min(1., near * 3.2), 3) + .2 * std::pow(1 - std::min(1., wide * 3), 3));
    });
    light.put(cloth);
}

// Goldfish that pass below the bets, their shadows on the ground.
void shoal(Layer& cloth) {
    shallows(cloth);
    Dice chance(6);
    for (double x = 130; x < 870; x += chance.between(64, 96)) {
        const double way = chance.between(0, 1) < .3 ? -1 : 1, size = chance.between(.85, 1.15);
        Figure fish(cloth, Area{x - 30, 524, 60, 46});
        const auto at = [&](double along, double across, bool sharp = false) { return Node(x + way * along * size, 545 + across * size, sharp); };
        const bool pied = chance.between(0, 1) < .5;
        fish.add(matter::silk, blob({at(-12, 0), at(-24, -9, true), at(-20, 0), at(-25, 8, true)}), 0xffa040);
        for (const double side : {-1., 1.}) fish.add(matter::silk, leaf(at(4, side * 5), at(-5, side * 13), 3.2), 0xffb860);
        fish.add(matter::hide, blob({at(18, 0), at(11, -6), at(0, -7), at(-14, -2, true), at(-14, 2, true), at(0, 7), at(11, 6)}), pied ? 0xfffaf0u : 0xff7a28u,
            painted(together({disc(at(5, -2), 5 * size), disc(at(-7, 1), 4 * size)}), 0xf0501c));
        for (const double side : {-1., 1.}) fish.mark(disc(at(12.5, side * 3.4), 1.5), 0x101828);
        fish.outline({0x081c44, .7}, .9);
        place(cloth, fish.canvas, 7);
    }
}

// Two white lines, as on a signal flag.
void flagLines(cairo_t* c, const Area& field, int) {
    drawn(plate(field.grown(-3), 5), {0xffffff, .55}, 1.5)(c);
    drawn(plate(field.grown(-6.5), 3), {0xffffff, .3}, 1)(c);
}

}  // namespace

roulette::Look look() {
    constexpr roulette::Numbers flags{.red = {0xf04058, 0xb80c2c, 0x580414}, .black = {0x3c5490, 0x0c1c4c, 0x040a20}, .engraving = flagLines,
                                            .outside = {0x6ad0f4, 0x1c84bc, 0x0a3c70}};
    return {{"roulette_36a", 0x2c98c8, 0x0a3c78, 0x9fe4ff, &metal::silver, planked({0xe0a868, 0xc08848, 0xa87038}, 19, {0xfff4dc, .7}), waves, typeface::sport},
            silver, compass, gull, flags, shoal, true};
}

static void hero(Figure& tile) { roulette::onTile(tile, look(), gull, {0, -49}); }

GameLook tile() { return {"roulette_36a", "Blue Marble Roulette", 0x1f62b8, 0xe6ecf2, metal::seaSilver, hero, typeface::sport, "蓝云石轮盘",
                          "Roulette Cẩm Thạch", {}, "รูเล็ต หินอ่อน"}; }

}  // namespace art::roulette_36a
