/*
 * Draws an eagle on a golden perch, with wings that lift and a head that sways. It is built from
 * back to front, with tail, wings, breast, perch, claws and head, and borrows the head from the
 * larger cheering eagle.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Motion.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_amberquist/Symbols.h"

namespace art::slot_amberquist {

void perchedEagle(Figure& figure, double phase) {
    const double lift = .22 * pulse(phase, 2);
    for (double x : {-10., 10., 0.}) feather(figure, {{75, 96}, {75 + x * 1.5, 131}, 7, 0x5a2c14, 0xd88848});
    for (double side : {-1., 1.})
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < 7; i++) {
                const Point shoulder{75 + side * (14 + i * 2.4), 72. - i * 3};
                // Angles count from straight up, so subtracting `lift` raises the wing. Row 0
                // holds the long feathers, 46 to 52, and row 1 the short ones, 28 to 34, which
                // cover their roots.
                feather(figure, {shoulder, shoulder + dial(side * (2.3 - i * .27 - lift), (row ? 28 : 46) + i), 8,
                                 row ? 0x8a4820u : 0xa86430u, row ? 0xf0c080u : 0x3c1c10u});
            }
    figure.add(matter::feather, blob("75,30 92,42 99,72 90,100 75,110 60,100 51,72 58,42"), 0x9c5c2c, [](cairo_t* c) {
        for (int row = 0; row < 6; row++)
            for (double x = 55 + row % 2 * 5; x < 98; x += 10) painted(leaf({x, 58. + row * 8}, {x, 65. + row * 8}, 1.8), 0x54280c)(c);
    });
    figure.add(matter::cast(metal::gold), wire("40,113 110,113", 7));
    for (double x : {62., 67., 72., 78., 83., 88.}) figure.add(matter::horn, wire({{x, 106}, {x, 116}}, 3.6), 0xffc828);
    // Shrinks the large head to .6 and sets its point (196, 160) on (79, 70), the neck, about
    // which it sways.
    zoomed(figure, {196, 160}, {79, 70}, .6, [](Figure& head) {
        eaglesHead(head);
        eaglesFace(head);
    }, .05 * swing(phase));
    figure.outline({0x200c04, .95});
}

}  // namespace art::slot_amberquist
