// Four roulettes: one wheel, each time in other woods and other company.
#include "media/lobby/heroes/Heroes.h"
#include "media/lobby/heroes/Wheel.h"
#include "media/parts/Plants.h"

namespace art {

namespace {

// The ball has to come after the bowl, which would cover it, and the cross goes over both.
// pocketOfBall counts pockets round the wheel from the zero.
void turnedWheel(Figure& p, const WheelLook& look, Point centre, double radius, int pocketOfBall) {
    Wheel wheel(p, look, centre, radius);
    wheel.bowl();
    wheel.ball(pocketOfBall);
    wheel.cross();
}

// Built from the foot upwards, each part overlapping the one before; the glow comes last and lies
// over the flame.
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
    // From the outer row inwards, so that inner petals overlap outer ones: 6, 5 and 4 petals, each
    // row nearer the middle, smaller and lighter. At size 19 the rows sit about 10.6, 6.8 and 3
    // from the centre. The .7 turns each row against the last, so petals do not line up. A fourth
    // row would need its own entry in rows.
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
    // The callback refers to the local curl, so it is valid only until rose returns.
    p.mark([&](cairo_t* c) { drawn(curve(curl), 0x6a0828, 1.4)(c); });
}

void goldenSun(Figure& p, Point at) {
    p.add(matter::chased(metal::gold, 4), star(at, 16, 34, 20));
    p.add(matter::gem, disc(at, 19), around(at + Point{-5, -6}, 26, {0xfffbc8, 0xffc83a, 0xf0801a}));
    p.lamp(at, 44, {0xffb84a, .45});
}

void silverMoon(Figure& p, Point at) {
    Shape crescent{[=](cairo_t* c) {
        // Starts a fresh piece of path; otherwise cairo would draw a line from the current point
        // to the start of the arc.
        cairo_new_sub_path(c);
        cairo_arc(c, at.x, at.y, 28, pi * 1.22, pi * 2.48);
        // The inner edge runs backwards on a smaller circle, shifted left and down. This leaves
        // the crescent thickest at the upper right, 28 - 22 + 10.8 or about 16.8, and thin towards
        // both ends.
        cairo_arc_negative(c, at.x - 4, at.y + 10, 22, pi * 2.38, pi * 1.36);
        cairo_close_path(c);
    }};
    p.add(matter::forged(metal::seaSilver, 7), crescent);
    p.add(matter::chased(metal::seaSilver, 3), star(at + Point{5, -3}, 5, 8, 3.4));
    p.lamp(at, 38, {0xa8b8ff, .4});
}

}  // namespace

// The whole wheel, the ball at rest on red.
void salonWheel(Figure& p) {
    // Designated initialisers have to keep the order in which WheelLook declares its members.
    const WheelLook walnut{.pockets = 37,
                           .metal = metal::gold,
                           .rim = {0xe0904a, 0x9a4a1a, 0x4a1a08},
                           .cone = {0xf0a860, 0xa85020, 0x5a2008},
                           .red = 0xe01c34,
                           .black = 0x1a1a26,
                           .zero = 0x119a48};
    // Pocket 21 carries the number 16 on a wheel of 37, and its odd index makes it red.
    turnedWheel(p, walnut, {90, 60}, 80, 21);
}

// Silver and blue, a white sail behind it.
void sailWheel(Figure& p) {
    // Mast and sails go first, because the wheel must hide their feet: the mast runs down to 100,
    // while the wheel's far edge is at about 76 - 66 * .62 = 35.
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
    turnedWheel(p, marble, {90, 76}, 66, 21);
}

// Inlaid rosewood between a candle and a rose.
void roseWheel(Figure& p) {
    // The candle is behind the wheel, which reaches left to x 30 and so overlaps the candlestick;
    // the rose is drawn last and lies on the front of the rim.
    candle(p);
    const WheelLook rosewood{.pockets = 37,
                             .metal = metal::roseGold,
                             .rim = {0xd8707a, 0x8a2c3a, 0x3c0e18},
                             .cone = {0xffc0b8, 0xb04a5c, 0x5a1a2a},
                             .red = 0xe84a78,
                             .black = 0x3a1420,
                             .zero = 0x3a9a5a};
    turnedWheel(p, rosewood, {96, 76}, 66, 21);
    rose(p, {146, 100}, 19);
}

// A sun on the left rim, a moon on the right.
void sunMoonWheel(Figure& p) {
    // Sun and moon stand 48 to either side of the wheel's centre. There the far rim begins at
    // about y 48, so the wheel, drawn after them, covers their lower parts.
    goldenSun(p, {42, 40});
    silverMoon(p, {138, 36});
    // With 25 pockets the numbers simply run from 0 to 24 in order, and the ball in pocket 13 lies
    // on number 13, again an odd one and so in the red slot's colour.
    const WheelLook dusk{.pockets = 25,
                         .metal = metal::gold,
                         .rim = {0xb088ff, 0x5a3fb4, 0x241258},
                         .cone = {0xffe0a0, 0xc07ad0, 0x3a2488},
                         .red = 0xf0902a,
                         .black = 0x2a2070,
                         .zero = 0xf4ecff};
    turnedWheel(p, dusk, {90, 76}, 66, 13);
}

}  // namespace art
