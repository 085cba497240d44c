// Symbols: the city's gate, and a drum.
#include "media/parts/Eaves.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_zelminor/Symbols.h"

namespace art::slot_zelminor {

// Built from back to front: wall, glowing arch, the two wings, the storey above, the lower and
// then the upper roof, lamps and nameplate.
void gateSymbol(Figure& figure, double phase) {
    const double open = 15 * pulse(phase);
    figure.add(matter::stone, facet("12,128 22,62 128,62 138,128"), down(62, 128, {0xffe8c0, 0xd8a060}), [](cairo_t* c) {
        for (int row = 0; row < 6; row++) {
            const double y = 73 + row * 11;
            drawn(curve({{8, y}, {142, y}}), {0x8a5420, .6}, 1.4)(c);
            // Even rows start their joints at 18 and odd rows at 8. With joints 20 apart, that
            // shifts the bricks by half a length from row to row.
            for (double x = row % 2 ? 18 : 8; x < 144; x += 20) drawn(curve({{x, y - 11}, {x, y}}), {0x8a5420, .6}, 1.4)(c);
        }
    });
    const Shape arch = blob("50,128 | 50,92 58,76 75,70 92,76 100,92 100,128 |");
    figure.add(matter::cast(metal::gold), drawn(arch, white, 6));
    figure.mark(painted(arch, around({75, 110}, 40, {0xffffff, 0xffe870, 0xff9020})));
    for (const double side : {-1., 1.})
        figure.add(matter::lacquer(2), [&](cairo_t* c) {
            // Shut, the wings end at x 74.4 and 75.6, a narrow slit around the middle. With `open`
            // at 15 they end at 59.4 and 90.6 and show the light behind. Clipping to the arch
            // makes them vanish behind the wall instead of sliding across it.
            clipped(arch, painted(plate(side < 0 ? 49 - open : 75.6 + open, 66, 25.4, 64), 0xd81830, [&](cairo_t* c) {
                for (double y = 82; y < 124; y += 11)
                    for (const double x : {8., 18.}) painted(disc({75 + side * (x + open), y}, 2.6), 0xffe070)(c);
            }))(c);
        });
    figure.add(matter::lacquer(1.5), plate(42, 40, 66, 22), 0xd02038,
               drawn(together({curve("53,40 53,62"), curve("64,40 64,62"), curve("75,40 75,62"), curve("86,40 86,62"), curve("97,40 97,62")}), 0xffc848, 2.4));
    tiledRoof(figure, {75, 65}, 68, 17, 0x18b0a0);
    tiledRoof(figure, {75, 42}, 50, 24, 0x18b0a0);
    for (const double x : {32., 118.}) paperLamp(figure, {x, 88 + swing(phase, 2)}, 8.4, 0xff3020, true);
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 121});
    figure.outline({0x1c0820, .95});
}

// A barrel-shaped drum on its stand, seen from a little above.
void drum(Figure& figure, double phase) {
    // Two beats take half a phase each, so a shift of .25 lifts one stick while the other comes
    // down.
    const double left = pulse(phase, 2), right = pulse(phase + .25, 2);
    const Point skin{75, 48};
    figure.addPair(matter::lacquer(3), facet("26,84 38,84 32,132 16,132"), 0x2848a8);
    figure.add(matter::lacquered, blob("18,50 | 8,74 14,98 34,122 | 116,122 | 136,98 142,74 132,50 |"), along({8, 0}, {142, 0}, {0xff9048, 0xf02c28, 0x8c0818}),
               all({painted(star({75, 96}, 4, 20, 10, pi / 4), 0xffd040), drawn(curve("14,100 75,116 136,100"), 0xffc030, 6)}));
    // The nails follow the front curve of the rim, from y 64.6 at both ends to 77 in the middle.
    // The rim is drawn after them and laps over their tops.
    for (int i = 0; i < 9; i++) figure.add(matter::cast(metal::gold), disc({18 + i * 14.2, 62 + 15 * std::sin((i + .5) / 9 * pi)}, 4));
    figure.add(matter::forged(metal::gold, 3), oval(skin, 60, 27));
    figure.add(matter::hide, oval(skin, 53, 21), around({62, 40}, 66, {0xffffff, 0xfff0d0, 0xf0c080}));
    figure.mark(drawn(oval(skin, 24, 9.4), 0xe82030, 5));
    for (const double side : {-1., 1.}) {
        const double lift = side < 0 ? left : right;
        // The head of the stick rises much further than the hand, so the stick seems to swing from
        // the wrist. On the right, a lift from 0 to 1 takes the head from {91, 42}, on the skin,
        // to {99, 18}, and the hand from y 14 to 9.
        const Point hand{75 + side * 64, 14 - 5 * lift}, head{75 + side * (16 + 8 * lift), 42 - 24 * lift};
        figure.add(matter::lacquered, wire({hand, head}, 8), 0xffc050);
        figure.add(matter::fur, disc(head, 10), 0xf83048);
    }
    figure.outline({0x301004, .95});
}

}  // namespace art::slot_zelminor
