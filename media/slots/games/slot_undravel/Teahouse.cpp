/*
 * Draws three symbols of the slot: a basket of steamed buns, a spear laid over a shield, and a
 * song book. Each function adds its parts to the caller's figure from back to front, so a part
 * covers those added before it. The phase is the sole source of movement and nothing is kept
 * between calls, so equal phases give equal pictures. The outline is drawn once the solid parts
 * are in place; the steam is added after it and so stays without a contour.
 */
#include "media/parts/Folk.h"
#include "media/parts/Fur.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_undravel/Symbols.h"

namespace art::slot_undravel {

// A steamed bun, whose dough is pleated around its top.
static void steamedBun(Figure& figure, Point at, double size) {
    const auto placed = [&](double x, double y) { return at + Point{x, y} * size; };
    figure.add(matter::wax, blob({placed(0, -.8), placed(.5, -.72), placed(.94, -.2), placed(.98, .34), placed(.6, .74), placed(0, .82), placed(-.6, .74), placed(-.98, .34), placed(-.94, -.2),
                                  placed(-.5, -.72)}),
               down(placed(0, -.8).y, placed(0, .8).y, {0xffffff, 0xffe4b8}), [&](cairo_t* c) {
                   for (int i = 0; i < 11; i++) {
                       const double angle = i * fullTurn / 11;
                       // The lines wind by a whole radian on their way outwards, which twists the
                       // pleats, and the factor .5 flattens their circle as if it were seen from
                       // the side.
                       const auto out = [&](double far, double wound) { return placed(far * std::sin(angle + wound), -.42 - .5 * far * std::cos(angle + wound)); };
                       drawn(curve({out(.06, 0), out(.34, .25), out(.62, .7), out(.8, 1)}), {0xa8642c, .65}, size * .075)(c);
                   }
               });
    figure.mark(oval(placed(0, -.42), size * .1, size * .06), 0x9c5c28);
}

void dumplings(Figure& figure, double phase) {
    figure.add(matter::wood, oval({75, 78}, 67, 27), 0xe8c078, painted(oval({75, 79}, 59, 21), 0x589828));
    steamedBun(figure, {75, 44 - 7 * moment(phase, .5, .5)}, 27);
    for (const double x : {37., 113.}) steamedBun(figure, {x, 71}, 25);
    // The front wall of the basket follows, so the foot of this bun, at 80 + .82 * 28 = 103, ends
    // behind the rim, which is at 102 in the middle.
    steamedBun(figure, {75, 80}, 28);
    figure.add(matter::wood, blob("9,80 | 36,97 75,102 114,97 141,80 | 140,108 | 112,124 75,129 38,124 10,108 |"),
               along({9, 0}, {141, 0}, {0xe8b060, 0xffdc98, 0xb07830}),
               all({drawn(together({curve("8,88 36,104 75,109 114,104 142,88"), curve("8,101 36,116 75,121 114,116 142,101")}), 0x885018,
                          2), drawn(together({curve("70,100 70,130"), curve("80,100 80,130")}), 0xc82820, 3)}));
    figure.outline({0x281408, .95});
    // The shift by x / 90, .49 and 1.18, puts the two wisps out of step.
    for (const double x : {44., 106.}) steam(figure, {x, 44}, 40, phase + x / 90);
}

// The spear and the shield of an actor who plays a warrior.
void tasselledSpear(Figure& figure, double phase) {
    // The thrust runs along the shaft, which climbs from {10, 130} to {96, 50}, nearly 45 degrees.
    // Shaft, blade and fittings pass through here to stay joined, while the shield stays still.
    const auto placed = [&](const Shape& shape) { return moved(shape, Point{-4, 4} * pulse(phase, 2)); };
    const Point boss{64, 76};
    figure.add(matter::forged(metal::gold, 5), disc(boss, 55));
    figure.add(matter::lacquered, disc(boss, 46), around(boss - Point{14, 18}, 74, {0xff7050, 0xd81c30, 0x700818}));
    figure.add(matter::cast(metal::gold), star(boss, 8, 40, 13, pi / 8));
    figure.add(matter::cast(metal::gold), disc(boss, 13));
    figure.add(matter::lacquered, placed(wire("10,130 96,50", 13)), 0x2850a8, drawn(placed(rungs("14,126 84,61", 18, 18, 7, .6)), 0xffd050, 3));
    // The fourth lock is the longest, 40; the last, at i = 8, has 25.
    for (int i = 0; i < 9; i++)
        lock(figure, {{94, 54}, polar({94, 54}, 1.1 + i * .2 + .2 * swing(phase, 2), 40 - std::abs(i - 3) * 3.), 7, 5, 0xf0f0ff, 0xffffff});
    figure.add(matter::chased(metal::silver, 12), placed(blob("94,50 | 96,28 118,14 149,-1 | 130,30 114,53 |")));
    figure.add(matter::cast(metal::gold), placed(together({oval({94, 52}, 9, 17, -.75), disc({12, 128}, 9)})));
    figure.lamp({120, 24}, 12 + 8 * pulse(phase), white);
    figure.outline({0x280810, .95});
}

void songBook(Figure& figure, double phase) {
    figure.addPair(matter::cloth, facet("75,44 10,32 3,114 75,126"), 0x2850b8);
    figure.addPair(matter::paper, blob("75,42 | 48,26 16,26 | 10,106 | 46,106 75,119 |"),
                   along({10, 0}, {75, 0}, {0xfff0d0, 0xfffcf0, 0xd8b888}), [](cairo_t* c) {
        for (double x = 24; x < 70; x += 13) {
            drawn(curve({{x + 7, 30}, {x + 4, 110}}), {0xd82828, .5}, .9)(c);
            // The sine of x * y varies the last stroke, so the signs differ from each other yet
            // stay the same in every frame.
            for (double y = 38 + x * .16; y < 100; y += 12) drawn(curve({{x - 3, y}, {x + 3, y + 1}, {x - 1, y + 6 * std::sin(x * y)}}), 0x281820, 1.9)(c);
        }
    });
    figure.add(matter::silk, strand("75,42 77,90 84,130", 5, 8), 0xe82038);
    for (const Point at : Line("56,18 96,14"))
        figure.add(matter::cast(metal::gold),
                   moved(together({oval({0, 10}, 7.4, 5.6, -.4), wire("6,9 6,-8", 3), leaf({6, -9}, {18, 2}, 3.4)}),
                         at + Point{0, 3 * swing(phase, at.x < 70 ? 1 : 2)}));
    blossom(figure, {126, 106}, 15, 0xf83870, 5, .3 * swing(phase));
    figure.outline({0x141430, .95});
}

}  // namespace art::slot_undravel
