/*
 * Draws the ship and, for the symbol, the sea in front of her. shipUnderSail works from back to
 * front: rigging and masts, sails, flag, then the hull, which hides the feet of the masts. It
 * takes the wind as a number, so still pictures can pass 0, while theJorrelin lets the phase drive
 * both wind and waves.
 */
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_jorrelin/Symbols.h"

namespace art::slot_jorrelin {

static void squareSail(Figure& figure, Point top, double width, double height, double wind) {
    // Sails are described in units of their own width and height, with the origin at the middle of
    // the upper edge.
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, width, height), top); };
    // Moves the middle of both sides the same way, so the sail bulges without growing wider: at a
    // width of 46 the shift is 4.6 for wind 0 and about 7.4 for wind 1.
    const double belly = .1 + .06 * wind;
    figure.add(matter::cloth, placed(blob({{-.44, 0, corner}, {.44, -.06, corner}, {.5 + belly, .5}, {.5, 1, corner}, {.05, .84},
                                           {-.5, 1, corner}, {-.46 + belly, .5}})),
               along(top - Point{width / 2, 0}, top + Point{width * .6, height}, {0xfffaf0, 0xffe0b0, 0xe89868}),
               drawn(placed(together({curve("-.16,0 -.06,.5 -.16,1"), curve("0.16,0 .27,.5 .18,1")})), {0xd82c28, .9}, width * .13));
    figure.add(matter::wood, wire({top + Point{-width * .52, 0}, top + Point{width * .52, -height * .06}}, 2.6), 0x5a2c14);
}

void shipUnderSail(Figure& figure, double wind) {
    figure.mark(drawn(together({curve("146,72 102,20"), curve("102,20 62,8"), curve("62,8 14,70")}), 0x3c2010, 1));
    figure.add(matter::wood, together({wire("62,6 62,96", 3.6), wire("102,20 102,96", 3), wire("28,40 28,80", 2.6), wire("120,88 146,72", 3)}), 0x6a3418);
    figure.add(matter::cloth, blob("106,28 | 128,50 140,72 | 122,70 112,78 |"), 0xffecc8);
    figure.add(matter::cloth, blob("28,42 | 32,70 | 8,68 | 14,52"), 0xffecc8);
    squareSail(figure, {102, 29}, 24, 19, wind);
    squareSail(figure, {102, 51}, 32, 30, wind);
    squareSail(figure, {62, 21}, 32, 22, wind);
    squareSail(figure, {62, 46}, 46, 38, wind);
    figure.add(matter::silk, blob({{62, 4, corner}, {72, 4 + 2 * wind}, {88, 6, corner}, {81, 10, corner}, {88, 15, corner},
                                   {72, 14 + 2 * wind}, {62, 15, corner}}), 0x20c8b8);
    figure.add(matter::lacquer(4), blob("10,72 | 40,76 | 42,88 | 76,92 108,88 | 110,82 | 132,80 | 122,102 104,120 | 34,120 | 18,100"),
               down(72, 120, {0xc8682c, 0x7a2c14, 0x3c1408}), [](cairo_t* c) {
        drawn(curve("10,92 44,99 80,101 130,93"), 0xc81c24, 10)(c);
        for (double y : {-6., 6.}) drawn(moved(curve("10,92 44,99 80,101 130,93"), {0, y}), 0xffc850, 1.8)(c);
        for (Point port : Line("46,99 62,101 78,101 94,100 109,97")) painted(disc(port, 3), 0x140808)(c);
        for (double x : {17., 25., 33.}) painted(plate(x, 78, 5, 6, 1), 0xffe890)(c);
    });
}

void theJorrelin(Figure& figure, double phase) {
    shipUnderSail(figure, swing(phase, 2));
    for (int row = 0; row < 2; row++) {
        // The two waves roll against each other: when swing is 1, the second point of the back
        // wave sinks to 115 and that of the front wave rises to 117.
        const double roll = 3 * swing(phase, 2) * (row ? -1 : 1);
        const Line crest{{16, 118. + row * 5}, {40, 112 + row * 8 + roll}, {70, 116 + row * 5 - roll}, {102, 112 + row * 8 + roll}, {134, 114. + row * 8}};
        figure.add(matter::glass, wire(crest, 13), row ? 0x0c88b0 : 0x3fe0cc);
        // Foam goes on the back wave before the front one is added, which then partly covers it.
        if (!row) foam(figure, crest, 4);
    }
    figure.outline({0x240c04, .95});
}

}  // namespace art::slot_jorrelin
