// Day and night: an observatory.
#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Noise.h"
#include "media/tables/roulette/RouletteArt.h"
#include "media/tables/roulette/Wheel.h"

namespace art::roulette_24 {

namespace {

const Tones midnight{0x3c58b8, 0x16245c, 0x070c2c};

Drawing rod(const Shape& line, const Tones& metal, double width) {
    return all({drawn(line, toneAt(metal, .1), width), drawn(line, toneAt(metal, .5), width * .72), drawn(line, toneAt(metal, .92), width * .28)});
}

// Rings of the heavens, turning around a small sun.
void armillary(cairo_t* c) {
    painted(disc({}, 50), around({}, 50, {0x2a2c80, 0x10144c, 0x060824}))(c);
    Dice chance(3);
    for (int i = 0; i < 40; i++) painted(disc(polar({}, chance.between(0, 7), chance.between(8, 48)), chance.between(.3, .9)), {0xffffff, .8})(c);
    const Shape band = ring({}, 49, 42);
    painted(band, around({}, 41, 49, {{0, toneAt(metal::gold, .2)}, {.5, toneAt(metal::gold, .8)}, {1, toneAt(metal::gold, .3)}}))(c);
    for (int hour = 0; hour < 24; hour++) drawn(curve({polar({}, hour * pi / 12, 43), polar({}, hour * pi / 12, hour % 2 ? 45 : 48)}), 0x3a1c04, 1.3)(c);
    const auto hoop = [&](double wide, double high, double turn, const Tones& metal, double width) {
        drawn(oval({1.2, 1.8}, wide, high, turn), {0, .6}, width * 1.2)(c);
        rod(oval({}, wide, high, turn), metal, width)(c);
    };
    hoop(13, 40, -.4, metal::silver, 4.4);
    hoop(40, 14, -.1, metal::gold, 5.6);
    painted(disc({}, 19), fading({}, 19, 0xffb030))(c);
    painted(star({}, 16, 14, 9), 0xffc83c)(c);
    painted(disc({}, 9.5), around({-2, -3}, 12, {0xffffff, 0xffe880, 0xf08a18}))(c);
    hoop(40, 14, .9, metal::roseGold, 4.4);
}

// The Milky Way crosses the table from the lower left to the upper right; all fields are windows to it.
void milkyWay(Layer& cloth) {
    perPixel(cloth, [](double x, double y) {
        const double along = (x - 480) * .82 - (y - 320) * .57, across = (x - 480) * .57 + (y - 320) * .82 + 26 * std::sin(along / 170);
        const double dust = fractalNoise(x / 110, y / 80, 5, 3), lanes = fractalNoise(along / 90, across / 44, 5, 8);
        const double light = std::exp(-std::pow(across / 105, 2)) * (.5 + dust) * (.3 + .7 * smooth(.3, .7, lanes)) * (1.05 - std::abs(along) / 900);
        const Colour night = mix(0x060a2c, 0x182868, dust * .7);
        return mix(mix(night, 0x6a58c8, std::clamp(light * 1.5, 0., 1.)), 0xfff0dc, std::clamp(light * .95 - .26, 0., .62));
    });
    Dice chance(12);
    for (int i = 0; i < 900; i++) {
        const double along = chance.between(-620, 620), near = chance.between(-1, 1), across = near * near * near * 300;
        const Point at{480 + along * .82 + across * .57, 320 - along * .57 + across * .82};
        painted(disc(at, chance.between(.4, i % 30 ? 1.2 : 2.4)), alpha(i % 5 ? 0xffffff : 0xffe0b0, chance.between(.4, 1)))(cloth);
    }
}

// The zero is a northern light.
void aurora(cairo_t* c, const Area& field, int number) {
    if (number > 0) return;
    Dice chance(3);
    for (int i = 0; i < 46; i++) {
        const double x = chance.between(field.x - 6, field.x + field.w), top = field.y + 20 + 60 * std::sin(x / 11) * .4 + chance.between(0, 60);
        painted(plate(x, top, 9, field.h), down(top, top + 190, {{0, {0x9affe0, 0}}, {.16, {0x6affb8, .42}}, {1, {0x10b080, 0}}}))(c);
    }
}

void goldenSun(Figure& p, Point at) {
    p.add(matter::chased(metal::gold, 4), star(at, 16, 34, 20));
    p.add(matter::gem, disc(at, 19), around(at + Point{-5, -6}, 26, {0xfffbc8, 0xffc83a, 0xf0801a}));
    p.lamp(at, 44, {0xffb84a, .45});
}

void silverMoon(Figure& p, Point at) {
    Shape crescent{[=](cairo_t* c) {
        cairo_new_sub_path(c);
        cairo_arc(c, at.x, at.y, 28, pi * 1.22, pi * 2.48);
        cairo_arc_negative(c, at.x - 4, at.y + 10, 22, pi * 2.38, pi * 1.36);
        cairo_close_path(c);
    }};
    p.add(matter::forged(metal::seaSilver, 7), crescent);
    p.add(matter::chased(metal::seaSilver, 3), star(at + Point{5, -3}, 5, 8, 3.4));
    p.lamp(at, 38, {0xa8b8ff, .4});
}

// A sun on the left rim, a moon on the right.
void hero(Figure& p) {
    goldenSun(p, {42, 40});
    silverMoon(p, {138, 36});
    const WheelLook dusk{.pockets = 25,
                         .metal = metal::gold,
                         .rim = {0xb088ff, 0x5a3fb4, 0x241258},
                         .cone = {0xffe0a0, 0xc07ad0, 0x3a2488},
                         .red = 0xf0902a,
                         .black = 0x2a2070,
                         .zero = 0xf4ecff};
    wheelAtRest(p, dusk, {90, 76}, 66, 13);
}

}  // namespace

GameLook tile() { return {"roulette_24", "Day-and-Night Roulette", 0x5a3fb4, 0xffb84a, metal::gold, hero, typeface::myth, "日月轮盘",
                          "Roulette Ngày Đêm", {}, "รูเล็ต วันและคืน"}; }

roulette::Look look() {
    constexpr roulette::Numbers windows{.red = {{0xff4068, .82}, {0xc00030, .86}, {0x60001c, .9}}, .black = {{0x8090e0, .1}, {0x101848, .16}, {0x060824, .3}},
        .green = {{0x08402c, .7}, {0x063824, .78}, {0x04241c, .85}}, .engraving = aurora};
    return {{"roulette_24", 0x2a3c9c, 0x080c38, 0xffc85a, &metal::silver, polished({0x3c4c98, 0x141c50, 0x080c2c}), {}, typeface::myth},
            midnight, armillary, windows, milkyWay};
}

}  // namespace art::roulette_24
