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

void crystalPawn(Figure& figure) {
    const Tones ice{0xffffff, 0x9fdcff, 0x3f86cc};
    roulette::foot(figure, metal::gold);
    figure.add(matter::glass, blob("17,47 | 20,38 24,28 23,22 | 32,22 31,28 35,38 38,47 |"), along({16, 20}, {40, 46}, ice));
    figure.add(matter::forged(metal::gold, 1), oval({27.5, 22}, 9, 2.8));
    figure.add(matter::glass, disc({27.5, 11.5}, 10), around({24, 8}, 15, ice));
    figure.outline({0x0c2440, .95}, 1.4);
}

// A wreath of gold on green enamel.
void wreath(cairo_t* c) {
    painted(disc({}, 50), around({-14, -18}, {}, 52, {0x2cb070, 0x0c6a40, 0x02301c}))(c);
    const Paint gold = down(-50, 50, {0xfff2b0, 0xf0b838, 0x9a5c0c});
    drawn(disc({}, 48), gold, 3.4)(c);
    drawn(disc({}, 36), gold, 1.6)(c);
    for (int i = 0; i < 20; i++) {
        const double angle = i * pi / 10;
        for (const double reach : {31., 43.}) painted(leaf(polar({}, angle, 36.5), polar({}, angle + .3, reach), 3.4), gold)(c);
    }
    painted(star({}, 8, 29, 14), gold)(c);
    drawn(star({}, 8, 29, 14), 0x5a3004, 1)(c);
}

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
    return {{"roulette_36", 0x24a566, 0x0a4a30, 0xffd75e, &metal::gold, wooden(walnut), laurel}, walnut, crystalPawn, {}, wreath};
}

}  // namespace art::roulette_36
