// The roulette of the salon: walnut and green cloth.
#include "media/lobby/tiles/GameTile.h"
#include "media/tables/roulette/RouletteArt.h"
#include "media/tables/roulette/Wheel.h"

namespace art::roulette_36 {

namespace {

const Tones walnut{0xb4602c, 0x74300f, 0x3a1206};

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

// A brass lamp above throws one warm pool on the nap; the corners lie in the dark.
void nap(Layer& cloth) {
    perPixel(cloth, [](double x, double y) {
        const double brushed = fractalNoise(x / 130, y / 46, 4, 6), far = std::hypot((x - 480) / 1.5, y - 300) / 330;
        return mix(mix(0x2c9460, 0x0c4830, smooth(.1, 1, far)), 0x04180f, smooth(.75, 1.55, far)) * (.82 + .34 * brushed);
    });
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
    constexpr roulette::Numbers painted{.red = {0xb02838, 0x84101c, 0x50060e}, .black = {0x2c3038, 0x14161c, 0x08090c}, .green = {0x2c9c64, 0x10683c, 0x083c24},
        .printed = true};
    return {{"roulette_36", 0x18704a, 0x06281c, 0xffd75e, &metal::gold, polished({0xb45a2c, 0x6a2810, 0x300e04}), {}, typeface::history}, walnut, turret,
        painted, nap};
}

}  // namespace art::roulette_36
