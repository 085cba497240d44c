/*
 * Draws a bird of prey on a perch with a jewelled hood over its head. Tail, wings and breast come
 * first, then perch and claws, and last the beak and plumes, whose roots the hood covers.
 */
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_amberquist/Symbols.h"

namespace art::slot_amberquist {

// Tail, wings, perch and claws repeat the numbers of perchedEagle in a copy of their own, so a
// change of pose has to be made in both.
void hoodedHawk(Figure& figure, double phase) {
    const double lift = .22 * pulse(phase, 2);
    for (double x : {-10., 10., 0.}) feather(figure, {{75, 96}, {75 + x * 1.5, 131}, 7, 0x5a2c14, 0xd88848});
    for (double side : {-1., 1.})
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < 7; i++) {
                const Point shoulder{75 + side * (14 + i * 2.4), 72. - i * 3};
                feather(figure, {shoulder, shoulder + dial(side * (2.3 - i * .27 - lift), (row ? 28 : 46) + i), 8,
                                 row ? 0x8a4820u : 0xa86430u, row ? 0xf0c080u : 0x3c1c10u});
            }
    figure.add(matter::feather, blob("75,30 92,42 99,72 90,100 75,110 60,100 51,72 58,42"), 0xfff0d8, [](cairo_t* c) {
        // Every other row starts 5 further right, half the spacing of 10, so the marks are
        // staggered like feathers.
        for (int row = 0; row < 6; row++)
            for (double x = 55 + row % 2 * 5; x < 98; x += 10) painted(leaf({x, 58. + row * 8}, {x, 65. + row * 8}, 1.8), 0x7a4018)(c);
    });
    figure.add(matter::cast(metal::gold), wire("40,113 110,113", 7));
    for (double x : {62., 67., 72., 78., 83., 88.}) figure.add(matter::horn, wire({{x, 106}, {x, 116}}, 3.6), 0xffc828);
    // The plumes spring from (78, 22), just inside the top of the hood, and so have to be drawn
    // before it.
    for (double a : {-.4, .4, 0.}) feather(figure, {{78, 22}, Point{78, 22} + dial(a + .2 + .3 * swing(phase, 2), 20), 4, 0xc81428, 0xff7a58});
    figure.add(matter::lacquered, blob("64,32 | 51,34 45,44 48,54 | 54,47 66,47 |"), along({64, 32}, {48, 54}, {0xffd838, 0xe8b030, 0x2c2830}));
    // One shape for both the filling and the gold edge, which keeps the edge on the outline.
    const Shape hood = blob("59,32 | 66,21 82,19 94,30 96,50 | 80,54 66,50 | 65,40");
    figure.add(matter::wax, hood, down(18, 54, {0x28c8a0, 0x086050}), drawn(hood, 0xffc850, 3.4));
    cabochon(figure, {77, 36}, 6.4, 5.4, 0xffa018, metal::gold);
    figure.outline({0x200c04, .95});
}

}  // namespace art::slot_amberquist
