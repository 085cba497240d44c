/*
 * Draws five of the slot's symbols as animated figures. Each function adds its parts from the back
 * to the front, so a part hides what was added before it, and the outline is drawn last, once the
 * silhouette is complete. A small lambda in each function turns or shifts parts as one piece, so a
 * part that skips it stays still. The phase argument is the sole source of motion, and nothing is
 * kept between calls.
 */
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_ulvarine/Symbols.h"

namespace art::slot_ulvarine {

void whistle(Figure& figure, double phase) {
    const auto shake = [&](const Shape& shape) { return turned(shape, {88, 66}, -.2 + .07 * swing(phase, 5)); };
    // The cord does not go through shake, so it hangs still while the whistle rocks below it.
    figure.add(matter::silk, wire("122,48 138,30 130,10 108,10 100,22 112,34 122,48", 5), 0xf02c40);
    figure.add(matter::cast(metal::silver), shake(ring({122, 56}, 9, 5)));
    const Shape body = together({disc({88, 70}, 33), facet("12,37 88,37 88,62 12,55")});
    // The body is added twice: here 6 to the right and 9 up as the far side, and below in its own
    // place as the front. The strip left visible between the two gives the whistle its thickness.
    figure.add(matter::forged(metal::steel, 3), shake(moved(body, {6, -9})));
    figure.add(matter::forged(metal::silver, 2), shake(facet("12,38 18,28 94,28 88,38")));
    figure.mark(shake(facet("58,37 63,29 80,29 75,37")), 0x0c1428);
    figure.add(matter::forged(metal::silver, 7), shake(body));
    figure.add(matter::enamel, shake(disc({88, 70}, 20)), around({82, 62}, 28, {0x58a8ff, 0x1434b0}));
    figure.add(matter::chased(metal::gold, 4), shake(star({88, 70}, 5, 15, 6.4)));
    // Three sound strokes fan out at the angles -2.4, -1.9 and -1.4 around one point. They start
    // 11 away from it, and only their outer ends move with the pulse.
    for (int i = -1; i <= 1; i++)
        figure.mark(strand({polar({62, 34}, -1.9 + i * .5, 11), polar({62, 34}, -1.9 + i * .5, 25 + 5 * pulse(phase, 4))}, 2, 5), 0xfff060);
    nameplate(figure, "SCATTER", scatterViolet, metal::silver, {75, 118});
    figure.outline({0x0c142c, .95});
}

// The turn about {75, 70} comes before the shift, so `by` moves the boot without changing the
// pivot. `shade` multiplies the colours of the upper, the stripe and the laces: 1 keeps them, and
// less darkens them.
static void boot(Figure& figure, Point by, double turn, double shade) {
    const auto laid = [&](const Shape& shape) { return moved(turned(shape, {75, 70}, turn), by); };
    // The studs come before the upper, which then covers their top edges.
    for (const double x : {24., 40., 56., 104., 120.})
        figure.add(matter::cast(metal::silver), laid(facet({{x - 5, 90}, {x + 5, 90}, {x + 3, 103}, {x - 3, 103}})));
    figure.add(matter::lacquered, laid(blob("10,82 20,68 52,58 76,40 84,32 | 92,46 108,48 122,36 | 129,58 130,86 | 80,88 40,92 16,91")),
               down(20, 110, {{0, Colour(0xffb030) * shade}, {.5, Colour(0xff6410) * shade}, {1, Colour(0xd02808) * shade}}), [&](cairo_t* c) {
                   painted(laid(facet("44,84 80,62 80,72 118,60 84,84 84,75")), Colour(0xffffff) * shade)(c);
                   drawn(laid(curve("84,33 92,47 108,49 122,37")), 0x1c2040, 7)(c);
                   painted(laid(oval({136, 76}, 14, 22)), 0x1c2040)(c);
               });
    figure.add(matter::lacquered, laid(wire("13,88 40,93 80,88 128,89", 6.4)), 0x1c2040);
    for (int i = 0; i < 4; i++) {
        // Dividing by 3. puts the four laces on both ends of the row: {50, 59}, {58.7, 53}, {67.3,
        // 47} and {76, 41}. An integer 3 would put the first three on the same spot.
        const Point at = between({50, 59}, {76, 41}, i / 3.);
        figure.add(matter::cloth, laid(wire({at, at + Point{6, 9}}, 3.2)), Colour(0xffffff) * shade);
    }
}

// The darker boot comes first and lies behind. The swing enters the two angles with opposite
// signs, so the boots kick against each other.
void boots(Figure& figure, double phase) {
    boot(figure, {8, -16}, .2 - .08 * swing(phase, 2), .72);
    boot(figure, {0, 20}, -.08 + .12 * swing(phase, 2), 1);
    figure.outline({0x2c0c04, .95});
}

void gloves(Figure& figure, double phase) {
    const auto laid = [&](const Shape& shape) { return moved(turned(shape, {46, 120}, -.06 + .13 * pulse(phase, 3)), {-2, 0}); };
    const Paint latex = down(10, 100, {0xffffff, 0xd8e4f8});
    // A finger is a wire 14 wide with a green strip half as wide, which ends at 62 % of the way to
    // the tip.
    const auto finger = [&](Point root, Point tip) {
        figure.addPair(matter::wax, laid(wire({root, tip}, 14)), latex, painted(laid(wire({root, between(root, tip, .62)}, 7)), 0x40d028));
    };
    finger({58, 84}, {68, 62});
    finger({28, 66}, {18, 36});
    finger({37, 60}, {31, 20});
    finger({47, 58}, {47, 14});
    finger({56, 62}, {62, 22});
    // The back of the hand follows the fingers, because it has to cover their round roots.
    figure.addPair(matter::wax, laid(blob("21,60 42,53 63,58 65,84 58,102 | 30,102 | 22,84")), latex,
                   all({painted(laid(facet("18,62 43,76 68,62 68,78 43,94 18,78")), down(60, 94, {0x88f838, 0x18a830})),
                        drawn(laid(curve("18,84 | 43,99 | 68,84")), 0x1c2458, 3.4)}));
    figure.addPair(matter::lacquer(3), laid(plate(26, 100, 37, 24, 5)), 0x2440b8, painted(laid(plate(26, 108, 37, 7)), 0xffe040));
    figure.outline({0x0a1430, .95});
}

void scarf(Figure& figure, double phase) {
    const double wave = 4 * swing(phase, 2);
    const auto knit = [&](const Line& line, double width, bool fringed) {
        // At least two places are needed here, as the direction of the end is taken from the last
        // two.
        const Line along = placesAlong(line, 13);
        const Point end = along.back();
        const double angle = angleOf(along[along.size() - 2], end);
        // Seven threads run from -.42 to .42 of the width, which is 11.8 to either side for a
        // width of 28. They spread by up to .21 radians, and the band added next covers their
        // roots.
        for (double across = -.42; fringed && across < .5; across += .14) {
            const Point root = polar(end, angle + pi / 2, across * width);
            figure.add(matter::cloth, wire({root, polar(root, angle + across * .5, 11)}, 3), 0xffd028);
        }
        figure.add(matter::cloth, strand(line, width, width), 0xf02838, [&](cairo_t* c) {
            // The first and last places get no stripe, because a stripe lies square to the line
            // between its two neighbours. Its half length of .55 widths reaches past the edge of
            // the band, which is at .5.
            for (std::size_t i = 1; i + 1 < along.size(); i += 2) {
                const double across = angleOf(along[i - 1], along[i + 1]) + pi / 2;
                drawn(curve({polar(along[i], across, width * .55), polar(along[i], across, -width * .55)}), 0xffd028, 11)(c);
            }
            for (const double share : {.25, .5, .75}) drawn(strand(line, width * share, width * share), {0x600818, .25}, .9)(c);
        });
    };
    // The loop around the neck goes first and has no fringe. The two ends cross over it, and the
    // same wave moves both tips sideways in step.
    knit("34,34 52,18 76,15 100,18 116,34", 20, false);
    knit({{114, 26}, {108, 48}, {76, 64}, {48, 86}, {32 + wave, 110}}, 28, true);
    knit({{36, 26}, {42, 48}, {74, 64}, {100, 86}, {112 + wave, 113}}, 28, true);
    figure.outline({0x38060c, .95});
}

void trumpet(Figure& figure, double phase) {
    // The stretch comes before the turn, so the pulse swells the trumpet across its own axis by up
    // to 8 % and leaves its length alone.
    const auto laid = [&](const Shape& shape) { return turned(scaled(shape, {20, 70}, 1, 1 + .08 * pulse(phase, 3)), {72, 72}, -.5); };
    const Matter brass = matter::cast(metal::gold);
    figure.add(matter::cloth, laid(blob({{48, 88, corner}, {88, 88, corner}, {84, 108}, {68 + 4 * swing(phase, 3), 126, corner},
                                         {52, 108}})), down(84, 126, {0x48b8ff, 0x1848d0}),
               painted(laid(star({68, 105}, 5, 9, 4)), white));
    figure.add(brass, laid(wire("40,68 28,74 30,87 44,90 88,90 100,85 98,75 86,73", 6.4)));
    figure.add(brass, laid(blob("8,62 | 84,61 110,55 128,36 | 128,94 | 110,75 84,69 8,68 |")));
    figure.add(brass, laid(oval({128, 65}, 9.5, 30)));
    figure.mark(laid(oval({129, 65}, 6, 25)), around({124, 40}, 30, {0x3c1804, 0xb86c10}));
    figure.add(matter::cast(metal::silver), laid(blob("2,57 | 12,62 | 12,68 | 2,73 |")));
    for (int i = 0; i < 3; i++) {
        // The valves sit at x 54, 65 and 76, and their moments are set to .25, .5 and .75, so they
        // go down one after another.
        const double x = 54 + i * 11, press = 5 * moment(phase, .25 + .25 * i, .4);
        figure.add(matter::cast(metal::silver), laid(together({plate(x - 1.5, 44 + press, 3, 14), plate(x - 4.6, 41 + press, 9.2, 4.4, 2)})));
        // The casing starts at y 54 and hides the lower part of the stem. A cap ends at 45.4 at
        // rest and at 50.4 when pressed by 5, so it does not sink into the casing.
        figure.add(brass, laid(plate(x - 4.4, 54, 8.8, 40, 3)));
    }
    figure.outline({0x341804, .95});
}

}  // namespace art::slot_ulvarine
