/*
 * Draws four symbols of the slot: a hand mirror, two mangoes, three bells on a cord and a garland.
 * Each function adds its parts from back to front and outlines the result near the end. Small
 * local functions turn or build the repeated parts, so that pieces which belong together share one
 * movement.
 */
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_pavrenole/Symbols.h"

namespace art::slot_pavrenole {

void handMirror(Figure& figure, double phase) {
    const Point middle{82, 48};
    figure.add(matter::cast(metal::gold), together({strand("60,78 34,104", 10, 13), disc({56, 82}, 9), disc({30, 106}, 9)}));
    figure.add(matter::chased(metal::gold, 4), star(middle, 16, 47, 39));
    // The beads sit 30 degrees apart. As 12 is a multiple of 3, the three colours also alternate
    // where the ring closes.
    for (int i = 0; i < 12; i++) bead(figure, polar(middle, i * pi / 6, 36), 4.4, i % 3 == 0 ? 0x20d890 : i % 3 == 1 ? 0xf82050 : 0x3878ff);
    figure.add(matter::forged(metal::gold, 2), disc(middle, 31));
    // The two slanting reflections are details of the glass and slide 20 units to either side of
    // their place for a swing of 1, while the mirror itself stays still.
    figure.add(matter::glass, disc(middle, 28), along({60, 24}, {104, 74}, {0xffffff, 0xa0e0ff, 0x6890e8}),
               painted(moved(together({facet("52,60 88,14 98,18 58,70"), facet("66,72 104,26 107,30 70,76")}), {20 * swing(phase), 0}), {0xffffff, .75}));
    figure.lamp({70, 36}, 12 + 10 * pulse(phase), white);
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 120});
    figure.outline({0x301404, .95});
    figure.halo({78, 56}, 72, {{0, {0xffe8a0, .9}}, {1, {0xffe8a0, 0}}});
}

void mangoes(Figure& figure, double phase) {
    for (const Point tip : Line("4,40 40,4 146,30")) greenLeaf(figure, {76, 16}, tip, 8, {0x186020, 0x90e048}, 5);
    for (const double side : {1., -1.}) {
        // Both mangoes are the same drawing turned around the top of the stalk. The swing is
        // multiplied by side, so they move in opposite directions: at rest they hang at -.44 and
        // .44, with a swing of 1 at -.34 and .34.
        const auto placed = [&](const Shape& shape) { return turned(shape, {76, 14}, -side * .44 + .1 * swing(phase) * side); };
        figure.add(matter::wood, placed(wire("76,14 76,36", 3.4)), 0x688028);
        figure.add(matter::wax, placed(blob("78,32 102,44 108,78 94,108 66,122 60,104 48,76 54,44")),
                   around({76 + side * 22, 40}, 84, side > 0 ? Tones{0xff8020, 0xffd028, 0x88c028} : Tones{0xe81830, 0xff7818, 0xffd830}),
                   spots(30, {16, 40}, {136, 116}, .5, .9, {0xfff8c0, .6}));
    }
    figure.outline({0x301004, .95});
}

// Three round bells on a red cord, each with its slit.
void ankleBells(Figure& figure, double phase) {
    const Line cord = "8,22 40,38 75,43 110,38 142,22";
    ribbon(figure, cord, 13, 0xe01848);
    figure.mark(drawn(curve(cord), 0xffd860, 2.2));
    const auto bell = [&](Point hook, double radius, double beat) {
        const Point middle = hook + Point{0, radius + 5};
        // Ring, bell and slit turn around the hook, and beat shifts the swing so that the bells
        // follow one another.
        const auto placed = [&](const Shape& shape) { return turned(shape, hook, .16 * swing(phase + beat, 3)); };
        figure.add(matter::cast(metal::gold), placed(ring(hook, 7, 3.4)));
        figure.add(matter::cast(metal::gold), placed(disc(middle, radius)));
        figure.mark(drawn(placed(curve({middle + Point{-radius * .96, -2}, middle + Point{0, radius * .22}, middle + Point{radius * .96, -2}})), 0x9c5808, 2.4));
        figure.mark(all({drawn(placed(curve({middle + Point{0, radius * .4}, middle + Point{0, radius * .84}})), 0x381804, radius * .17),
                         painted(placed(disc(middle + Point{0, radius * .42}, radius * .17)), 0x381804)}));
        // The glint is not turned with the bell, so the light stays at the upper left while the
        // metal swings beneath it.
        figure.shine(middle - Point{radius * .36, radius * .42}, radius * .42, {0xffffff, .9});
    };
    bell({33, 40}, 24, 0);
    bell({117, 40}, 24, .1);
    // The large bell comes last because it overlaps the others: it spans x 43 to 107, and they
    // reach 57 and 93.
    bell({75, 48}, 32, .2);
    bow(figure, {75, 30}, 24, 0x18c8a8, swing(phase));
    figure.outline({0x300810, .95});
}

// Jasmine, with a marigold between every two blossoms.
void jasmineGarland(Figure& figure, double phase) {
    const Line loop = placesAlong("75,26 103,20 124,41 114,70 75,99 36,70 26,41 47,20 75,26", 22);
    for (const Point at : loop) greenLeaf(figure, at, polar(at, angleOf({75, 52}, at) + .5, 25), 7, {0x187028, 0xa8f058});
    silkTassel(figure, {75, 104}, 28, 0xf02878, swing(phase));
    const auto frill = [](Point middle, double radius, double turn) {
        // A disc and nine smaller ones, 40 degrees apart, are joined into one shape, so the flower
        // is shaded as a single piece and reaches 1.04 times its radius.
        std::vector<Shape> petals{disc(middle, radius * .8)};
        for (int i = 0; i < 9; i++) petals.push_back(disc(polar(middle, turn + i * pi / 4.5, radius * .74), radius * .3));
        return together(petals);
    };
    for (std::size_t i = 0; i < loop.size(); i += 2)
        for (const double size : {14., 9.4, 4.8})
            figure.add(matter::petal, frill(loop[i], size, size + .4 * swing(phase)), around(loop[i], size, {0xffb428, 0xf85808}));
    for (std::size_t i = 1; i < loop.size(); i += 2) blossom(figure, loop[i], 18, 0xfff4e0, 5, double(i) + .3 * swing(phase));
    // The rose covers the lowest point of the garland and the top of the tassel.
    rose(figure, {75, 98}, 15, 0xf82868);
    figure.outline({0x301004, .95});
}

}  // namespace art::slot_pavrenole
