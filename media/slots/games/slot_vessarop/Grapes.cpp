/*
 * Draws a bunch of grapes that swings from its stem, with a vine leaf over the top. Berries and
 * leaf take their sway from the same swing of the phase, so they move in step.
 */
#include "media/parts/Motion.h"
#include "media/slots/games/slot_vessarop/Symbols.h"

namespace art::slot_vessarop {

static void vineLeaf(Figure& figure, Point stalk, double turn) {
    const auto placed = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, turn), stalk); };
    figure.add(matter::leaf,
               placed(blob("0,0 | 0,-11 8,-21 | 15,-13 | 24,-20 36,-20 | 33,-9 | 44,-7 55,0 | 44,7 33,9 | 36,20 | 24,20 15,13 | 8,21 | 0,11")),
               around(stalk, 56, {0x0c6a34, 0x3cb83c, 0xa8ec5a}),
               drawn(placed(together({curve("0,0 50,0"), curve("2,0 32,-17"), curve("2,0 32,17"), curve("2,0 8,-17"), curve("2,0 8,17")})), {0xd8ffa0, .7}, 1.3));
}

void grapes(Figure& figure, double phase) {
    figure.add(matter::leaf, wire("70,20 54,12 40,16 38,26 30,28 24,20 29,14", 2.4), 0x8ad03c);
    figure.add(matter::wood, strand("72,38 71,20 78,5", 6, 8), 0x8a5a28);
    int number = 0;
    // The list is also the drawing order: the lowest berries come first, and the later ones lie
    // over their neighbours.
    for (Point at : Line("75,115 60,100 88,98 44,80 104,78 33,56 116,56 74,86 50,40 100,40 58,66 90,64 75,45")) {
        // Sway grows with the distance below y 30, as if hung there: at full swing of 1 the berry
        // at y 115 moves 5.95, those at y 40 just .7.
        const Point berry = at + Point{swing(phase, 2) * (at.y - 30) * .07, 0};
        // Steps through the shares 0, .4, .8, .2, .6 and repeats, so berries next in the list
        // differ in tint. The 5. keeps the division from rounding down to 0.
        const Colour skin = mix(0x8a2ce0, 0xb02cc0, number++ * 7 % 5 / 5.);
        figure.add(matter::lacquered, oval(berry, 15, 16), around(berry + Point{-4, -6}, 24, {{0, mix(skin, white, .45)}, {.45, skin}, {1, skin * .35}}));
        figure.mark(crescent(berry, 12, .9, .14), {0xff9af0, .4});
    }
    vineLeaf(figure, {76, 26}, -.05 + .1 * swing(phase, 2));
    figure.outline({0x1a0430, .95});
}

}  // namespace art::slot_vessarop
