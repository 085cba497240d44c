/*
 * Draws five symbols of the slot: a horn, a dish of grapes, a purse, a goblet and a scroll. Each
 * function builds its object from back to front, so the order of the calls decides what covers
 * what, and closes with an outline around the whole. `phase` drives the small movements, and the
 * functions share no state.
 */
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_amberquist/Symbols.h"

namespace art::slot_amberquist {

// The arena's horn: bronze, bent around its crossbar.
void curvedHorn(Figure& figure, double phase) {
    const Matter brass = matter::cast(metal::copper);
    const double blast = pulse(phase, 2);
    figure.add(matter::lacquered, wire("34,40 98,122", 6), 0x148868);
    figure.add(brass, strand("84,76 104,86 100,112 70,124 36,114 18,82 24,48 50,26 84,22", 4, 17));
    // The bell's mouth grows by 4 * blast in height, one part up and three down. The rim below
    // adds 2 * blast to its half height, the same growth, so both must be changed together.
    figure.add(brass, blob({{80, 13, corner}, {104, 13}, {124, 5 - blast, corner}, {122, 52 + 3 * blast, corner}, {102, 36}, {80, 31, corner}}));
    figure.add(matter::cast(metal::gold), oval({124, 29}, 11, 26 + 2 * blast, .05));
    // Grows at the same rate as the golden rim, so the lip stays 5 wide at top and bottom however
    // hard the horn blows.
    figure.mark(oval({125, 29}, 7, 21 + 2 * blast, .05), around({122, 27}, 24, {0x200804, 0x8a3c18}));
    for (const char* band : {"42,20 54,34", "10,82 26,81", "70,118 70,130"}) figure.add(matter::cast(metal::gold), wire(band, 5.4));
    figure.add(matter::cast(metal::gold), oval({82, 75}, 4, 7, .4));
    bow(figure, {58, 71}, 18, 0x20b888, swing(phase, 2));
    figure.outline({0x2c0c04, .95});
}

void grapeDish(Figure& figure, double phase) {
    for (double side : {-1., 1.}) greenLeaf(figure, {75 + side * 12, 50}, {75 + side * 66, 30 + 4 * swing(phase, 2)}, 15, {0x8a1c10, 0xff9a38}, side * -5);
    figure.add(matter::wood, strand("75,34 74,16 84,6", 5, 6), 0x7a4820);
    const auto berry = [&](Point at) {
        // The time given to `moment` depends on x, about .31 for the leftmost grape at 28 and .69
        // for the rightmost at 122, so the hop passes across the bunch. The highlight is tied to
        // `hop` and moves along.
        const Point hop = at + Point{0, -4 * moment(phase, .2 + at.x / 250, .35)};
        figure.add(matter::lacquered, oval(hop, 12, 13), around(hop - Point{3, 5}, 20, {0xf0ffa8, 0x98d838, 0x3c8820}));
    };
    for (Point at : Line("75,30 54,42 96,42 75,48 38,60 112,60 58,62 92,62 28,78 122,78 50,80 100,80 75,72")) berry(at);
    // The dish comes after the bunch and hides its lower grapes.
    figure.add(matter::cast(metal::silver), blob("68,100 | 68,116 48,128 | 102,128 | 82,116 82,100 |"));
    figure.add(matter::cast(metal::silver), blob("12,82 | 75,88 138,82 | 116,102 75,110 34,102"));
    figure.add(matter::cast(metal::gold), wire("12,82 75,88 138,82", 5));
    // These three come after the dish so that they hang over its rim.
    for (Point at : Line("108,110 99,94 118,92")) berry(at);
    figure.outline({0x14240c, .95});
}

void coinPouch(Figure& figure, double phase) {
    const auto coin = [&](Point at, double turn) {
        figure.add(matter::forged(metal::gold, 2.4), oval(at, 14, 12, turn), white,
                   drawn(together({oval(at, 10, 8, turn), star(at, 5, 5, 2.4)}), 0xb87820, 1.3));
    };
    // Neck and bag share this paint, so the shading runs on from one to the other without a break.
    const Paint leather = around({58, 70}, 76, {0xe8984c, 0xa8541c, 0x5a240c});
    // Drawn before the leather, so the coins seem to stick out of the opening. Their x serves as
    // an angle in radians, only to tilt each one differently.
    for (Point at : Line("84,14 68,17 78,25")) coin(at + Point{0, -3 * pulse(phase, 2)}, at.x);
    figure.add(matter::hide, blob("60,54 | 46,42 38,26 | 56,33 66,28 78,34 92,28 112,26 | 102,44 90,54 |"), leather);
    figure.add(matter::hide, blob("60,50 | 90,50 | 112,72 122,102 106,124 75,128 44,124 28,102 38,72"), leather,
               folds({75, 40}, 1.3, 52, 7, {0x3c1404, .5}, {0xffc888, .35}));
    for (double side : {-1., 1.}) laurel(figure, {{75 + side * 3, 114}, {75 + side * 19, 104}, {75 + side * 19, 88}}, 11);
    // The cord lies over the line where neck and bag overlap and hides it.
    figure.add(matter::silk, wire("56,51 75,56 94,51", 7), 0xe02430);
    bow(figure, {80, 57}, 17, 0xe02430, swing(phase, 2));
    for (Point at : Line("22,117 128,117 120,104")) coin(at, at.y);
    figure.outline({0x280c04, .95});
}

void goblet(Figure& figure, double phase) {
    const Matter gold = matter::cast(metal::gold);
    figure.add(gold, blob("69,76 | 70,104 58,118 44,124 44,129 | 106,129 | 106,124 92,118 80,104 81,76 |"));
    figure.add(gold, oval({75, 95}, 14, 8));
    figure.add(gold, blob("32,18 | 34,46 50,72 75,82 100,72 116,46 118,18 |"));
    figure.add(matter::enamel, blob("33,34 | 75,42 117,34 | 112,56 | 75,65 38,56 |"), 0x18187c);
    figure.add(matter::forged(metal::gold, 3), oval({75, 18}, 44, 12));
    // The wine is smaller than the mouth, 38 by 8 against 44 by 12, which leaves a golden rim
    // around it. Its surface tilts slightly with the swing.
    figure.add(matter::glass, oval({75, 18.5}, 38, 8, .06 * swing(phase, 2)), down(10, 27, {0x5a0420, 0xe01848}));
    cabochon(figure, {75, 53}, 9, 10, 0xf01840, metal::gold);
    for (double x : {49., 101.}) cabochon(figure, {x, 49}, 5.4, 7, 0x20d078, metal::gold);
    bead(figure, {75, 95}, 4.4, 0x3890ff);
    // The gleam travels from x = 24 to 124 during one phase and is at 74, almost the middle of the
    // bowl, at .5.
    figure.shine({24 + 100 * phase, 50}, 28, {0xffffff, .7 * pulse(phase)});
    figure.outline({0x301400, .95});
}

void sealedScroll(Figure& figure, double phase) {
    const double open = 4 * pulse(phase, 2);
    // Tilts sheet, writing and rollers about one point, so they stay together. Ribbons and seal
    // don't use it and hang upright.
    const auto placed = [&](const Shape& shape) { return turned(shape, {75, 67}, -.14); };
    figure.add(matter::paper, placed(plate(30, 26, 90, 78)), around({75, 62}, 60, {0xfff4d0, 0xe8c484}), [&](cairo_t* c) {
        // Lines end by turns at 102 and 90, which makes them look like writing.
        for (int line = 0; line < 4; line++) drawn(placed(curve({{48, 40. + line * 10}, {102. - line % 2 * 12, 40. + line * 10}})), {0x6a3c14, .8}, 2.6)(c);
    });
    // Each roll reaches 11 to either side of its rod and so hides the edge of the sheet, which
    // spans 30 to 120. The rolls could move apart by 9 before that edge showed; `open` is 4 at a
    // pulse of 1.
    for (double x : {28 - open, 122 + open}) {
        figure.add(matter::lacquered, placed(together({wire({{x, 16}, {x, 114}}, 6), disc({x, 15}, 6), disc({x, 115}, 6)})), 0x2c60d8);
        figure.add(matter::cloth, placed(plate(x - 11, 23, 22, 84, 4)), 0xffe8b4);
    }
    for (double side : {-1., 1.}) ribbon(figure, {{80, 96}, {80 + side * 9, 112}, {80 + side * 15 + 3 * swing(phase, 2), 128}}, 9, 0x8a3ce8);
    // The seal comes after the ribbons to cover the point where both begin.
    figure.add(matter::wax, together({star({79, 95}, 11, 19, 16), disc({79, 95}, 17)}), 0xd81828);
    figure.add(matter::wax, together({ring({79, 95}, 13, 10.5), star({79, 95}, 8, 8.4, 4)}), 0xff5048);
    figure.outline({0x341804, .95});
}

}  // namespace art::slot_amberquist
