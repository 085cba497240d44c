/*
 * Draws a boxing glove of a given size, angle and colour, and five ring symbols built on a canvas
 * about 150 units wide. Each symbol is put together back to front, so that later parts cover the
 * joins of earlier ones, and its outline is asked for last, when the whole silhouette exists. The
 * symbols ignore their phase argument and so stand still. The glove is the shared piece: the red
 * glove symbol calls it, and so can any drawing that passes a place, size, turn and colour.
 */
#include "media/parts/Fittings.h"
#include "media/parts/Gems.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_farvessa/Symbols.h"

namespace art::slot_farvessa {

void boxingGlove(Figure& figure, Point middle, double size, double turn, Colour hide) {
    // Scales and turns about the glove's own origin before moving it to middle; moving first would
    // swing it about the canvas corner. A positive turn below size .9 also flips it sideways: at
    // size .5, turn .1 gives a width factor of -.5 and the thumb changes sides, while turn -.1
    // keeps it on the right. The red glove symbol, at 1.02, is not flipped.
    const auto placed = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, turn > 0 && size < .9 ? -size : size, size), {0, 0}, turn),
                                                               middle); };
    // The light is set from middle, outside the turn and the flip, so the highlight stays at the
    // upper left however the glove is held.
    const Paint lit = around(middle + Point{-14, -26} * size, 90 * size, {{0, mix(hide, 0xffb090, .4)}, {.5, hide}, {1, hide * .55}});
    figure.add(matter::lacquered, placed(plate(-27, 24, 50, 36, 8)), 0xfff8ec,
               all({painted(placed(plate(-30, 49, 60, 5)), 0xffb222), drawn(placed(facet("-10,30 8,38 -10,46 8,46 -10,38 8,30")), 0x802020, 2 * size)}));
    // Stroke widths are multiplied by size by hand, because placed changes shapes and not pens.
    figure.add(matter::lacquered, placed(blob("-26,30 | -40,0 -42,-36 -16,-58 20,-56 38,-32 32,4 22,30 |")), lit,
               drawn(placed(curve("-36,-22 -6,-14 28,-24")), alpha(hide * .4, .7), 2 * size));
    figure.add(matter::lacquered, placed(blob("8,26 | 14,0 28,-20 46,-14 44,10 24,30 |")), lit);
}

void championsBelt(Figure& figure, double) {
    figure.add(matter::hide, blob("2,52 | 34,44 75,24 116,44 148,52 | 148,90 | 116,96 75,114 34,96 2,90 |"), down(24, 114, {0x9838c8, 0x401468}),
               drawn(together({curve("2,57 34,49 75,30 116,49 148,57"), curve("2,85 34,91 75,108 116,91 148,85")}), 0xffd060, 1.2));
    for (const double x : {17., 133.}) cabochon(figure, {x, 70}, 10, 12, 0x28c8e8, metal::gold);
    figure.add(matter::chased(metal::gold, 4), star({75, 68}, 18, 52, 43));
    figure.add(matter::forged(metal::gold, 3), facet("54,26 50,4 64,14 75,1 86,14 100,4 96,26"));
    figure.add(matter::enamel, disc({75, 68}, 35), around({70, 60}, 40, {0xff5048, 0x900818}));
    // The beads keep about 37 units from 75,68, just outside the enamel's radius of 35, and so
    // hide its rim.
    beadString(figure, "75,31 101,42 112,68 101,94 75,105 49,94 38,68 49,42 75,31", 3, {white});
    figure.add(matter::chased(metal::gold, 9), star({75, 69}, 5, 29, 13));
    figure.outline({0x200828, .95});
}

void redGlove(Figure& figure, double) {
    // The laces start beneath the cuff, so they are drawn before the glove.
    figure.mark(drawn(together({curve("52,112 30,120 14,108 18,94"), curve("52,112 40,128 20,128")}), 0xfff8ec, 3));
    boxingGlove(figure, {78, 65}, 1.02, .42, 0xe82028);
    figure.add(matter::chased(metal::gold, 3), star({84, 32}, 5, 12, 5.4, .4));
    figure.outline({0x300408, .95});
}

void ringBell(Figure& figure, double) {
    figure.add(matter::lacquer(4), plate(20, 8, 104, 118, 16), down(8, 126, {0xa86030, 0x582810}),
               drawn(rungs("72,10 72,126", 110, 110, 9, .04), {0x301408, .4}, 1.2));
    for (const Point at : Line("31,19 113,19 31,115 113,115")) rivet(figure, at, 3.6, metal::silver);
    figure.add(matter::cast(metal::brass), disc({72, 60}, 47));
    figure.mark(drawn(together({disc({72, 60}, 37), disc({72, 60}, 20)}), {0x604008, .45}, 1.4));
    figure.add(matter::chased(metal::silver, 4), star({72, 60}, 6, 11, 9.6));
    figure.add(matter::cast(metal::steel), together({wire("70,118 108,112 130,86", 6), disc({70, 118}, 7)}));
    figure.add(matter::lacquered, oval({130, 81}, 14, 11, .6), 0xe82028);
    // y grows downwards, so the negative angles put both arcs above the hammer, at radii 63 and
    // 71.
    for (const double r : {57., 65.}) figure.mark(drawn(arc({72, 60}, r + 6, -.7, -.1), 0xffe880, 3.4));
    figure.outline({0x201004, .95});
}

void skippingRope(Figure& figure, double) {
    // The same points make the curve and place the marks, so the marks stay on the rope when it is
    // reshaped.
    const Line rope = "48,78 28,48 44,14 84,12 106,36 88,62 60,50 66,20 108,10 130,40 104,78";
    figure.add(matter::lacquered, drawn(curve(rope), 0xffd028, 11));
    for (const Point at : placesAlong(rope, 15)) figure.mark(disc(at, 3.6), 0xe04010);
    figure.addPair(matter::cast(metal::silver), wire("49,77 45,88", 12));
    figure.addPair(matter::lacquered, blob("36,84 | 55,90 | 51,106 46,126 33,130 22,120 30,100"), down(84, 130, {0x88f050, 0x189030}),
                   drawn(rungs("44,92 34,122", 28, 28, 3), white, 2.6));
    figure.outline({0x202008, .95});
}

void waterBottle(Figure& figure, double) {
    figure.view({4, 1}, 142);  // leaves room for the towel around the bottle's foot
    figure.add(matter::lacquered, wire("74,22 74,10 82,6 100,10", 8), 0xfffaf0);
    const Shape bottle = blob("54,34 | 94,34 | 106,50 102,66 107,82 106,114 | 74,119 42,114 | 41,82 46,66 42,50");
    figure.add(matter::glass, bottle, along({42, 0}, {108, 0}, {0x90e8ff, 0x30a0ff, 0x0c48c0}),
               all({painted(plate(36, 72, 76, 30), 0xfffaf0), painted(facet("82,74 62,90 72,90 66,101 88,85 77,85"), 0xff7810)}));
    figure.mark(strand("52,44 50,62 51,70", 5, 3), {0xffffff, .85});
    figure.add(matter::cloth, blob("12,108 24,99 42,104 74,109 106,104 124,99 138,108 140,118 126,122 108,120 92,124 74,121 56,124 40,120 22,122 9,118"),
               down(99, 124, {0xffffff, 0xc0c8e0}),
               all({drawn(together({curve("28,98 24,110 27,124"), curve("120,98 124,110 121,124")}), 0xe82028, 6),
                    drawn(together({curve("42,106 46,118"), curve("60,110 62,121"), curve("90,110 88,121"), curve("108,106 104,118")}),
                          {0x7080a8, .6}, 2)}));
    figure.add(matter::lacquer(3), plate(50, 20, 48, 18, 5), 0xff7810, drawn(rungs("52,29 96,29", 18, 18, 8, 0), {0x803008, .6}, 1.4));
    for (const Point at : Line("116,22 126,42 114,54")) drop(figure, at, 16, 0x68d0ff);
    // Leaves the shifted view set at the top of this method before the outline is drawn.
    figure.view();
    figure.outline({0x081838, .95});
}

}  // namespace art::slot_farvessa
