/*
 * Paints a laurel wreath round a medal, with a nameplate below it. wreath calls branch once for
 * each side with the same sway, then lays the medal in the middle. The leaves sway and the medal
 * beats on separate rhythms taken from phase. The outline waits until the nameplate is in place,
 * and the halo comes last.
 */
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_gelvanor/Palette.h"
#include "media/slots/games/slot_gelvanor/Symbols.h"

namespace art::slot_gelvanor {

static const Point wreathMiddle{75, 56};

// One half of the wreath, from the knot at the bottom to the gap at the top.
static void branch(Figure& figure, int side, double sway) {
    const int pairs = 10;
    const LeafColours leaves{0x1c5a2c, 0xb4e85a};
    for (int i = 0; i < pairs; i++) {
        // pi / 2 is the bottom of the ring and side picks the direction. The branch starts .25
        // radian from the bottom and ends at 2.7, which is .44 short of the top.
        const double t = double(i) / (pairs - 1), angle = pi / 2 - side * (.25 + t * 2.45);
        const Point at{wreathMiddle.x + std::cos(angle) * 44, wreathMiddle.y + std::sin(angle) * 43};
        const double heading = angle - side * pi / 2;  // direction along the ring, upwards
        const double length = 25 - 7 * t;
        // The middle leaf comes last and so lies over the two at its sides; it is also paler and
        // slightly shorter.
        for (double turn : {-.75, .75, 0.}) {
            Point tip = polar(at, heading + turn + .07 * sway, length * (turn == 0 ? .95 : 1));
            greenLeaf(figure, at, tip, length * .25, turn == 0 ? LeafColours{0x2c6a30, 0xd8f47a} : leaves);
        }
        // The negative distance sets the berry 6 units inwards from the ring.
        if (i % 2) bead(figure, polar(at, angle, -6), 3, 0xffb02e);
    }
}

// The medal: a golden sun on sea blue.
static void medal(Figure& figure, double beat) {
    // All sizes in the medal follow from r, so it beats as a whole: a beat of 1 takes the radius
    // from 28 to 29.4.
    const double r = 28 * (1 + .05 * beat);
    figure.add(matter::forged(metal::gold, 4), disc(wreathMiddle, r));
    figure.add(matter::enamel, disc(wreathMiddle, r * .8),
               down(wreathMiddle.y - r, wreathMiddle.y + r, {{0, 0x6ae4ff}, {.5, azure}, {1, deepSea}}));
    figure.add({.relief = Relief::chiselled, .edge = 5, .depth = .9, .soft = .2, .metal = &metal::gold, .tint = 0},
               star(wreathMiddle, 12, r * .7, r * .27));
    bead(figure, wreathMiddle, r * .2, 0xff7a3c);
}

void wreath(Figure& figure, double phase) {
    figure.view({-2, -3}, 154);
    figure.light = seaLight();
    for (int side : {-1, 1}) branch(figure, side, swing(phase, 2));
    medal(figure, pulse(phase, 3));
    // Leaves the wreath's view, so that the nameplate is not placed in its units.
    figure.view();
    nameplate(figure, "SCATTER", scatterViolet, metal::oldBronze);
    figure.outline({0x1c1408, .95}, 1.1);
    figure.halo(wreathMiddle, 62, {{0, {0xffe8a0, .9}}, {.6, {0xffc860, .35}}, {1, {0xffb040, 0}}});
}

}  // namespace art::slot_gelvanor
