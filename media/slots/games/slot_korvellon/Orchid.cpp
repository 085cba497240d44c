/*
 * Builds one orchid that can be drawn at any place, size, colour and degree of opening, and uses
 * it for the scatter symbol with two leaves and a nameplate.
 */
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_korvellon/Symbols.h"

namespace art::slot_korvellon {

void orchid(Figure& figure, Point heart, double radius, double open, Colour colour) {
    // Opening changes the width only: 0 gives .55 of the radius and 1 all of it. In the symbol, a
    // pulse of 1 means open .7 and so .865 of the width.
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, radius * lerp(.55, 1, open), radius), heart); };
    const Paint flush = around(heart, radius, {{0, colour * .6}, {.3, colour}, {.8, mix(colour, white, .35)}, {1, mix(colour, white, .85)}});
    const Drawing veins = [&](cairo_t* c) {
        for (double a = 0; a < 2 * pi; a += .17) drawn(placed(curve({dial(a, .15), dial(a + .05, .5), dial(a, .84)})), alpha(colour * .5, .4), radius * .014)(c);
    };
    // The three narrow petals come first, then the two wings, the lip and the pearl, each over the
    // roots of those before.
    for (double a : {0., 2.5, -2.5}) figure.add(matter::petal, placed(leaf({0, 0}, dial(a, 1), .27)), flush, veins);
    const Shape wing = blob("0,0 | .26,-.42 .66,-.6 .98,-.3 .96,.14 .6,.34 .24,.2");
    for (const Shape& side : {wing, mirrored(wing, 0)}) figure.add(matter::petal, placed(side), flush, veins);
    figure.add(matter::petal, placed(blob("0,-.02 .24,.02 .28,.22 .12,.28 | .2,.48 0,.68 | -.2,.48 -.12,.28 | -.28,.22 -.24,.02")),
               down(heart.y, heart.y + radius * .6, {0xffe838, 0xff8a28, 0xc8084c}));
    figure.add(matter::pearl, placed(oval({0, -.04}, .1, .13)), white);
}

void violetOrchid(Figure& figure, double phase) {
    for (double side : {-1., 1.}) greenLeaf(figure, {75, 104}, {75 + side * 69, 82}, 12, summerGreen, side * 6);
    orchid(figure, {75, 60}, 57, 1 - .3 * pulse(phase, 2));
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 118});
    figure.outline({0x28043c, .95});
}

}  // namespace art::slot_korvellon
