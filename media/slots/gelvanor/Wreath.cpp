/*
 * Paints a leafy wreath around a beating sun medal, with a SCATTER label. The two branches are one
 * routine run with opposite sides, and the medal goes on after them. The label is added once the
 * figure is back in cell coordinates but before the outline, so that it is outlined together with
 * the rest.
 */
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/gelvanor/Palette.h"
#include "media/slots/gelvanor/Symbols.h"

namespace art::gelvanor {

static const P middle{75, 56};

// One half of the wreath, from the knot at the bottom to the gap at the top.
static void branch(Figure& figure, int side, double sway) {
    const int pairs = 10;
    const LeafColours leaves{hex(0x1c5a2c), hex(0xb4e85a)};
    for (int i = 0; i < pairs; i++) {
        // t runs from 0 to 1, which needs at least two pairs. The angle starts .25 to the side of
        // the lowest point and ends 2.7 away from it, leaving a gap of about 25 degrees on each
        // side of the top.
        const double t = double(i) / (pairs - 1), angle = PI / 2 - side * (.25 + t * 2.45);
        const P at{middle.x + std::cos(angle) * 44, middle.y + std::sin(angle) * 43};
        const double heading = angle - side * PI / 2;  // along the ring, upwards
        const double length = 25 - 7 * t;
        // The middle leaf comes last, so that it lies over the two side leaves with its lighter
        // colours.
        for (double turn : {-.75, .75, 0.}) {
            P tip = polar(at, heading + turn + .07 * sway, length * (turn == 0 ? .95 : 1));
            greenLeaf(figure, at, tip, length * .25, turn == 0 ? LeafColours{hex(0x2c6a30), hex(0xd8f47a)} : leaves);
        }
        if (i % 2) bead(figure, polar(at, angle, -6), 3, hex(0xffb02e));
    }
}

// A golden sun on sea blue.
static void medal(Figure& figure, double beat) {
    // The disc, enamel, star and centre bead are all sized from r, so they swell as one. A beat of
    // 1 takes it from 28 to 29.4.
    const double r = 28 * (1 + .05 * beat);
    figure.part(matter::metal(GOLD, 4), painted(disc(middle, r), plain(white)));
    figure.part(
        matter::enamel(), painted(disc(middle, r * .8), down(middle.y - r, middle.y + r, {{0, hex(0x6ae4ff)}, {.5, azure}, {1, deepSea}})));
    figure.part({.body = Body::Chisel, .width = 5, .depth = .9, .soft = .2, .metal = &GOLD, .tint = 0},
        painted(starShape(middle, 12, r * .7, r * .27), plain(white)));
    bead(figure, middle, r * .2, hex(0xff7a3c));
}

Layer wreath(double scale, double phase) {
    Figure figure = cellFigure(scale, {-2, -3, 154});
    figure.li = seaLight();
    for (int side : {-1, 1}) branch(figure, side, swing(phase, 2));
    medal(figure, pulse(phase, 3));
    backToCell(figure);
    nameplate(figure, "SCATTER", scatterViolet, BRONZE_OAR);
    figure.outline(hex(0x1c1408, .95), 1.1);
    halo(figure, middle, 62, {{0, hex(0xffe8a0, .9)}, {.6, hex(0xffc860, .35)}, {1, hex(0xffb040, 0)}});
    return std::move(figure.acc);
}

}  // namespace art::gelvanor
