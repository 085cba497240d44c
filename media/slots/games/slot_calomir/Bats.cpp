/*
 * Draws the red bat, the moon pearl, the bat medal and the wishing bowl as layered figures. The
 * shapes start out in a small space around the origin, are scaled and moved to their place, and
 * are then given a material and a paint. `batWing` is the common base: `batShape` builds a flat
 * bat from it for the medal and the bowl, while `laughingBat` lays the same wing out larger with a
 * body and face. Values made from the phase drive the wing beat, the turning and the blinking.
 */
#include "media/parts/Eyes.h"
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_calomir/Symbols.h"

namespace art::slot_calomir {

// The left wing for a half width of 1. It turns about its shoulder at -.08,.05, so it stays joined
// to the body for each value of `beat`; at 0 it keeps the drawn pose.
static Shape batWing(double beat) {
    return turned(blob("-.08,-.06 | -.3,-.4 -.62,-.52 | -.88,-.3 -1,.14 | -.8,.06 -.66,.3 | -.5,.16 -.34,.38 | -.22,.24 -.06,.32 |"), {-.08, .05},
                  -.34 * beat);
}

Shape batShape(Point middle, double halfWidth, double beat) {
    const Shape half = together({batWing(beat), facet("-.16,-.18 -.17,-.48 -.02,-.28")});
    // Wing and ear are mirrored about x 0, so the bat has to be complete before it is scaled and
    // moved.
    return moved(scaled(together({half, mirrored(half, 0), disc({0, -.18}, .16), oval({0, .14}, .14, .28)}), {0, 0}, halfWidth, halfWidth), middle);
}

Shape cloudScroll(Point middle, double size) {
    return moved(scaled(together({disc({0, -.14}, .46), disc({-.5, .1}, .36), disc({.5, .1}, .36), oval({0, .26}, .9, .22)}), {0, 0}, size, size), middle);
}

void flyingBat(Figure& figure, Point middle, double halfWidth, double beat) {
    const Shape bat = batShape(middle, halfWidth, beat);
    figure.add(matter::enamel, bat, around(middle, halfWidth, {0xff7838, 0xe01420}), drawn(bat, 0xffd860, halfWidth * .05));
}

void laughingBat(Figure& figure, double phase) {
    const Point middle{75, 60};
    // The wings are scaled by 70 across but 84 down, which makes them taller than those of the
    // small bats.
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, 70, 84), middle); };
    const double beat = .7 * swing(phase, 2);
    const Paint coat = down(14, 100, {0xff7848, 0xe81c24, 0xa80c20});
    const Shape wing = laid(batWing(beat)), bones = together({curve("-.62,-.52 -.66,.3"), curve("-.62,-.52 -.34,.38")});
    // The bones are turned by the same pivot and angle as in `batWing` and before `laid`. If one
    // of the two changes alone, the lines slip off the wing.
    figure.addPair(matter::silk, wing, coat, all({drawn(laid(turned(bones, {-.08, .05}, -.34 * beat)), 0xffc848, 2), drawn(wing, 0xffd860, 5)}));
    figure.add(matter::fur, oval({75, 80}, 19, 24), coat);
    figure.addPair(matter::wax, leaf({65, 40}, {50, 8}, 10), coat, painted(leaf({63, 36}, {53, 15}, 4.4), 0xffc890));
    figure.add(matter::wax, oval({75, 48}, 24, 21), coat);
    for (const double x : {65., 85.})
        eyeIn(figure, {.centre = {x, 46}, .radius = 4.8, .bright = 0xffc838, .dark = 0x482004, .lid = 0xf03828,
                       .closed = moment(phase, .5, .25)}, oval({x, 45}, 7, 8));
    figure.mark(all({drawn(curve("66,58 75,62 84,58"), 0x480408, 2), painted(together({facet("68,60 72,61 70,66"), facet("78,61 82,60 80,66")}), white)}));
    holedCoin(figure, {75, 89}, 17, metal::gold, .3 * swing(phase));
}

void redBat(Figure& figure, double phase) {
    laughingBat(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 118});
    figure.outline({0x300408, .95});
}

void moonPearl(Figure& figure, double phase) {
    const Point middle{75, 56};
    // While the phase goes from 0 to 1 the star turns by one twelfth of a circle. As it has twelve
    // points it then looks as it did at the start, and the loop shows no jump.
    figure.add(matter::forged(metal::gold, 3), star(middle, 12, 55, 41, phase * fullTurn / 12));
    figure.add(matter::pearl, disc(middle, 39), around(middle - Point{10, 12}, 58, {0xffffff, 0xd0e8ff, 0xb890f0}),
               painted(crescent(middle + Point{2, 0}, 27, -.6, .45), {0x7868e8, .55}));
    for (const Point at : Line("36,92 114,92 75,98")) figure.add(matter::pearl, cloudScroll(at, 28), down(76, 112, {0xe8d0ff, 0x9868f0}));
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 118});
    figure.outline({0x201040, .95});
    figure.shine(middle, 46, {0xffffff, .15 + .5 * pulse(phase, 2)});
}

void batMedal(Figure& figure, Point middle, double radius, double beat) {
    figure.add(matter::forged(metal::gold, radius * .1), disc(middle, radius));
    figure.add(matter::enamel, disc(middle, radius * .84), around(middle, radius, {0xff5838, 0xb00c1c}));
    std::vector<Shape> bats;
    // Each bat is built above the centre and turned about it. The added .5 puts the four on the
    // diagonals, at 45, 135, 225 and 315 degrees, clear of the sides of the square hole.
    for (int i = 0; i < 4; i++) bats.push_back(turned(batShape(middle - Point{0, radius * .56}, radius * .42, beat), middle, (i + .5) * pi / 2));
    figure.add(matter::enamel, together(bats), 0xffd858);
    // An area without size, grown on all sides, gives a square centred on the medal. The dark
    // square is smaller than the gold one and leaves a gold rim around the hole.
    figure.add(matter::forged(metal::gold, radius * .05), plate(Area{middle.x, middle.y, 0, 0}.grown(radius * .24), 2));
    figure.mark(plate(Area{middle.x, middle.y, 0, 0}.grown(radius * .15)), 0x300808);
}

void batCoin(Figure& figure, double phase) {
    for (const double side : {-1., 1.}) silkTassel(figure, {75 + side * 52, 88}, 38, 0xf03030, 3 * swing(phase, 2));
    batMedal(figure, {75, 64}, 55, .6 * swing(phase, 2));
    figure.outline({0x301004, .95});
}

// The order gives the depth: feet and rings, the dark mouth, the coins, then the bowl's front,
// which hides the lower part of the heap, and the lid last. `tilt` turns the gold parts and the
// bowl about 82,130.
void wishingBowl(Figure& figure, int fullness, double closed, double tilt) {
    const auto laid = [&](const Shape& shape) { return turned(shape, {82, 130}, tilt); };
    const Matter gold = matter::cast(metal::gold);
    figure.add(gold, laid(together({wire("56,122 48,134", 10), wire("108,122 116,134", 10), ring({22, 92}, 13, 8), ring({142, 92}, 13, 8)})));
    figure.add(gold, laid(oval({82, 80}, 52, 11)), 0x705030);
    // Lays the coins from the top row down. Row 0 holds six from x 47 to 117; each higher row has
    // one fewer and starts 7 farther right, so more than six rows add nothing. Odd coins sit 3
    // higher. From .6 on the closing lid takes the place of the heap.
    for (int row = fullness - 1; row >= 0 && closed < .6; row--)
        for (int i = 0; i < 6 - row; i++) holedCoin(figure, {47 + row * 7 + i * 14., 81 - row * 12. - i % 2 * 3}, 10, metal::gold, i);
    figure.add(matter::lacquered, laid(blob("32,82 | 82,90 132,82 | 136,104 116,126 82,131 48,126 28,104")), glazed(70, 140, inJade.hue));
    figure.add(gold, laid(wire("30,81 82,90 134,81", 7)));
    flyingBat(figure, {82 + tilt * 20, 111}, 26, 0);
    // The lid comes down from above: at .5 it hangs 35 over the rim, at 1 it rests there. At 0 it
    // is left out altogether.
    if (closed > 0) figure.add(gold, laid(moved(together({blob("30,82 | 50,62 82,55 114,62 134,82 | 82,89"), disc({82, 51}, 8)}), {0, -70 * (1 - closed)})));
    figure.outline({0x201404, .95});
}

}  // namespace art::slot_calomir
