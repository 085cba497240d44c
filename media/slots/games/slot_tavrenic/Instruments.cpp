// Symbols: the instruments that call the weather, such as the golden stick, the thunder drum, cymbals and a flute.
#include "media/parts/Fittings.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_tavrenic/Symbols.h"

namespace art::slot_tavrenic {

// The stick swings about the hand from a lean of .62 radians to .47 at the height of the pulse,
// and its glow goes with it.
void drumstick(Figure& figure, double phase) {
    const double strike = .5 * pulse(phase, 2);
    const Point hand{36, 112};
    const double lean = .62 - strike * .3;
    // The order counts: the shape is turned about the hand first and then enlarged from (20, 118).
    const auto placed = [&](const Shape& shape) { return scaled(turned(shape, hand, lean), {20, 118}, 1.16, 1.16); };
    // Repeats the steps of placed for a single point, the middle of the stick's head: 94 units
    // above the hand is y = 112 - 94 = 18, the centre of the oval added below. A change to placed
    // must be made here too, or the glow leaves the head.
    const Point head = Point{20, 118} + (polar(hand, lean - pi / 2, 94) - Point{20, 118}) * 1.16;
    // Over a whole phase the star turns by a sixteenth, the distance from one of its 16 rays to
    // the next, so the loop closes without a jump.
    figure.mark(star(head, 16, 44 + 6 * pulse(phase, 2), 25, phase * fullTurn / 16), around(head, 50, {{0, {0xffffc0, 1}}, {1, {0xffc020, .5}}}));
    for (const double side : {-1., 1.}) silkTassel(figure, {38 + side * 5, 104}, 24, 0xff3828, .4 * swing(phase, 2));
    figure.add(matter::forged(metal::gold, 4), placed(blob("30,114 | 30,60 29,34 | 43,34 42,60 42,114 |")));
    figure.add(matter::cast(metal::gold), placed(together({plate(27, 96, 18, 7, 3), plate(27, 80, 18, 5, 2), disc({36, 117}, 8)})), 0xffe890);
    figure.add(matter::silk, placed(oval({36, 18}, 20, 23)), around(head - Point{8, 10}, 40, {0xffffc0, 0xffc828, 0xa05808}),
               drawn(placed(together({curve("20,6 36,12 52,6"), curve("17,20 36,27 55,20")})), 0xd82018, 5));
    figure.shine({60 + 50 * phase, 40}, 24, {0xffffff, .9 * moment(phase, .5, .9)});
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 119});
    figure.outline({0x381404, .95});
}

// The thunder drum, laced with ropes from rim to rim.
void thunderDrum(Figure& figure, double phase) {
    const double beat = pulse(phase, 4);
    figure.add(matter::lacquered, blob("33,40 | 20,68 24,104 40,128 | 110,128 | 126,104 130,68 117,40 |"),
               along({20, 0}, {130, 0}, {0x4888ff, 0x1c44c8, 0x0c1c68}));
    // Each pass lays two ropes that start 14 units apart at the rim and meet at one foot, as a V.
    // The small term pushes the feet outwards from x = 72, by about 2.3 units for the outermost
    // pairs.
    for (int i = 0; i < 6; i++) {
        const double x = 33 + i * 15.5;
        figure.add(matter::cloth, together({wire({{x, 46}, {x + 7 + (x - 72) * .06, 124}}, 3),
                                            wire({{x + 14, 46}, {x + 7 + (x - 72) * .06, 124}}, 3)}), 0xfff0c8);
    }
    figure.add(matter::lacquer(3), facet("84,52 54,92 72,92 62,126 98,82 79,82 92,52"), down(52, 126, {0xffff90, 0xffb810}));
    figure.add(matter::forged(metal::bronze, 3), plate(34, 118, 82, 13, 6));
    figure.add(matter::forged(metal::bronze, 4), oval({75, 36}, 54, 24));
    figure.add(matter::hide, oval({75, 34 + beat}, 46, 18), around({66, 26}, 54, {0xffffff, 0xffecc0, 0xe0b070}));
    // The rings sink with the hide and stay faintly visible between beats: their opacity goes from
    // .12 to .87 at beat 1.
    for (const double r : {.35, .7}) figure.mark(drawn(oval({75, 34 + beat}, 46 * r, 18 * r), {0x3060e0, .75 * beat + .12}, 2));
    for (const double side : {-1., 1.}) ring(figure, {75 + side * 54, 62}, 9, 3.4, metal::gold);
    figure.outline({0x080c30, .95});
}

// Two cymbals that clash in the air, one above the other.
void cymbals(Figure& figure, double phase) {
    // The extra gap shrinks from 6 to 0 as the pulse rises to 1, so each cymbal's centre comes
    // from 31 units to 25 from the middle.
    const double apart = 6 - 6 * pulse(phase, 2);
    constexpr double slant = .62;  // the angle of the line from one cymbal to the other
    const Point middle{75, 66};
    // The flash shows only once the pulse is above .5. It comes before the cymbals, so they lie
    // over its centre.
    if (apart < 3) figure.mark(star(middle, 12, 70, 34, phase), {0xffff90, .8});
    for (const double side : {-1., 1.}) {
        // For side -1 the distance is negative, which puts the cymbal on the opposite side of the
        // middle along the same line.
        const Point at = polar(middle, slant, side * (25 + apart));
        // All ovals of one cymbal share this centre and tilt, .46 radians for one and .78 for the
        // other, so the two are not quite parallel.
        const auto laid = [&](double wide, double high) { return oval(at, wide, high, slant + side * .16); };
        silkTassel(figure, side < 0 ? Point{26, 80} : Point{122, 90}, 42, 0xe82838, .3 * swing(phase, 2));
        figure.add(matter::forged(metal::gold, 4), laid(27, 46), 0xffd060);
        figure.mark(drawn(together({laid(22, 40), laid(17, 32), laid(12, 24)}), {0x904c08, .6}, 1.8));
        figure.add(matter::cast(metal::gold), moved(laid(11, 18), polar({0, 0}, slant, side * 3)), 0xffe8a0);
    }
    figure.outline({0x341404, .95});
}

void flute(Figure& figure, double phase) {
    const double lift = .06 * swing(phase, 2);
    const Point middle{75, 68};
    const auto placed = [&](const Shape& shape) { return turned(shape, middle, -.62 + lift); };
    for (int i = 0; i < 3; i++) {
        // Three notes, a third of their life apart. Each rises from y = 44 to 14 and then begins
        // again at the bottom.
        const double age = std::fmod(phase + i / 3., 1);
        const Point at{34 + i * 22. + 8 * swing(age), 44 - 30 * age};
        figure.add(matter::lacquer(2), together({oval(at, 7.4, 5.4, -.4), wire({at + Point{6, -2}, at + Point{6, -22}}, 3),
                                                 wire({at + Point{6, -22}, at + Point{14, -16}}, 3.4)}), i % 2 ? 0xffd040 : 0xff70a0);
    }
    figure.add(matter::wood, placed(plate(4, 56, 142, 25, 10)), down(50, 90, {0xd8ff80, 0x68c428, 0x2c7010}));
    for (const double x : {30., 76., 122.}) figure.add(matter::wood, placed(plate(x - 4, 53.6, 8, 30, 3)), 0xa8e858);
    // The holes lie in pairs between the bands at 30, 76 and 122, and pass through placed so that
    // they stay on the tilted flute.
    for (const double x : {46., 58., 92., 104.}) figure.mark(placed(oval({x, 66}, 4, 4.6)), 0x143408);
    figure.add(matter::silk, placed(plate(10, 55, 9, 27, 2)), 0xe82838);
    silkTassel(figure, {28, 106}, 26, 0xff3848, .5 * swing(phase, 2));
    figure.outline({0x0c2408, .95});
}

}  // namespace art::slot_tavrenic
