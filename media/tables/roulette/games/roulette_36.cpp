// The roulette of the salon: walnut and green cloth.
#include "media/lobby/tiles/GameTile.h"
#include "media/tables/roulette/RouletteArt.h"
#include "media/tables/roulette/Wheel.h"

namespace art::roulette_36 {

namespace {

const Tones walnut{0xb4602c, 0x74300f, 0x3a1206};

void laurel(cairo_t* c) {
    for (double side : {1., -1.})
        for (int i = 0; i < 5; i++) {
            const Point stalk{60 + side * (6 + i * 4.2), 92 - i * 15.}, tip = stalk + Point{side * (15 - i), -13};
            painted(leaf(stalk, tip, 5), woven)(c);
        }
    painted(star({60, 30}, 4, 9, 3.4), woven)(c);
}

// A turret of brass: four arms with balls, seen from above.
void turret(cairo_t* c) {
    painted(disc({}, 50), around({-8, -10}, {}, 52, {0xb4602c, 0x74300f, 0x3a1206}))(c);
    for (int i = 0; i < 24; i++) painted(facet({{0, 0}, polar({}, i * pi / 12, 50), polar({}, i * pi / 12 + .13, 50)}), {0x1c0602, .22})(c);
    const auto brass = [](Point at, double radius) { return around(at - Point{radius * .3, radius * .3}, at, radius,
        {0xfffbe0, 0xffd86a, 0xb07418, 0x4a2604}); };
    for (int arm = 0; arm < 4; arm++) {
        const double angle = arm * pi / 2 + .4;
        const Point end = polar({}, angle, 40), root = polar({}, angle, 8);
        drawn(curve({root + Point{2, 3}, end + Point{2, 3}}), {0, .5}, 8)(c);
        for (const auto& [width, tone] : {std::pair{8., .15}, {6.4, .5}, {3.4, .85}, {1.2, 1.}}) drawn(curve({root, end}), toneAt(metal::gold, tone), width)(c);
        painted(disc(end + Point{1.5, 2.5}, 7.6), {0, .5})(c);
        painted(disc(end, 7.4), brass(end, 7.4))(c);
    }
    for (const double radius : {21., 15., 9.}) {
        painted(disc({1, 2}, radius + 1), {0, .5})(c);
        painted(disc({}, radius), brass({}, radius))(c);
    }
}

// A tumbler of cut glass beside a stack of gold chips.
void tumbler(cairo_t* c) {
    Figure bar(c, Area{-54, -54, 108, 108});
    for (int i = 0; i < 6; i++) {
        const double y = 32 - i * 7.4;
        bar.add(matter::forged(metal::gold, 3), together({oval({26, y}, 22, 8), plate(4, y - 6, 44, 6)}));
        bar.add(matter::forged(metal::gold, 2), oval({26, y - 6}, 22, 8), white, drawn(oval({26, y - 6}, 14, 4.6), 0x7a4404, 1.4));
    }
    bar.add(matter::glass, blob("-46,-34 | -4,-34 | -8,34 | -25,40 -42,34 |"),
        down(-34, 40, {{0, {0xe8f8ff, .55}}, {.42, {0xd8ecf8, .6}}, {.44, {0xf0a030, .95}}, {1, {0xa84c0c, 1}}}));
    for (int i = 0; i < 5; i++) bar.mark(drawn(curve({{-42. + i * 8.6, 8}, {-36. + i * 8.6, 34}}), {0xffffff, .4}, 1.4));
    for (int i = 0; i < 4; i++) bar.mark(drawn(curve({{-36. + i * 8.6, 34}, {-30. + i * 8.6, 8}}), {0xffffff, .28}, 1.2));
    bar.add(matter::glass, oval({-25, -34}, 21, 6.4), {0xf0fcff, .8});
    bar.mark(strand("-40,-26 -39,0 -36,24", 4, 2), {0xffffff, .8});
    bar.outline({0x0c1408, .9}, 1.4);
    bar.canvas.put(c);
}

// The lamp's green shade throws a warm pool on wool.
void wool(Layer& cloth) { filled(around({480, 300}, 620, {{0, {0xf8ffb0, .2}}, {.45, {0xc8ff90, .05}}, {.6, {0, 0}}, {1, {0x000a04, .6}}}))(cloth); }

// The whole wheel, the ball at rest on red.
void hero(Figure& p) {
    const WheelLook walnut{.pockets = 37,
                           .metal = metal::gold,
                           .rim = {0xe0904a, 0x9a4a1a, 0x4a1a08},
                           .cone = {0xf0a860, 0xa85020, 0x5a2008},
                           .red = 0xe01c34,
                           .black = 0x1a1a26,
                           .zero = 0x119a48};
    wheelAtRest(p, walnut, {90, 60}, 80, 21);
}

}  // namespace

GameLook tile() { return {"roulette_36", "Roulette", 0x24a566, 0xf4e6a0, metal::gold, hero, typeface::history, "轮盘", {}, {}, "รูเล็ต"}; }

roulette::Look look() {
    return {{"roulette_36", 0x24a566, 0x0a4a30, 0xffd75e, &metal::gold, wooden(walnut), laurel}, walnut, turret, tumbler, {.printed = true}, wool};
}

}  // namespace art::roulette_36
