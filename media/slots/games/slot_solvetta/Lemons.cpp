/*
 * Builds the lemons that other drawings share. `lemon` makes the bare fruit, `lemonTwig` adds two
 * leaves, and crownedLemonAlone adds crown, face and blossom. crownedLemon puts the nameplate and
 * outline on that, so figures that need neither can use the plain one.
 */
#include "media/slots/games/slot_solvetta/Lemons.h"

#include "media/parts/JollyFace.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_solvetta/Symbols.h"

namespace art::slot_solvetta {

void lemon(Figure& figure, Point centre, double halfLength, double turn) {
    const Matter peel{.depth = .85, .ambient = .78, .diffuse = .52, .gloss = .5, .focus = 14, .rim = .6, .bump = 1};
    const Shape fruit = blob("1,0 .95,.1 .83,.2 .68,.45 .38,.64 0,.69 -.38,.64 -.68,.44 -.83,.18 -.92,.08 -.94,0 -.92,-.08 -.83,-.18 "
                             "-.68,-.44 -.38,-.64 0,-.69 .38,-.64 .68,-.45 .83,-.2 .95,-.1");
    const Point reach{halfLength, halfLength};
    // The outline has a half length of 1, so it is scaled and turned about 0,0 before it moves to
    // its centre. The count of spots grows with the square of the size and keeps them equally
    // dense: 16 for a half length of 12, 441 for 63.
    figure.add(peel, moved(turned(scaled(fruit, {0, 0}, halfLength, halfLength), {0, 0}, turn), centre),
               around(centre - reach * .25, halfLength * 1.3, {0xfffa9a, 0xffe028, 0xe8a008}),
               spots(int(halfLength * halfLength / 9), centre - reach, centre + reach, .4, .9, {0xc88a04, .35}));
}

void lemonTwig(Figure& figure, Point at, double angle, double size) {
    // The fruit's centre lies .6 of its size from `at` and its blunt end reaches back .94, so it
    // covers the roots of the leaves.
    for (double side : {-.6, .6}) greenLeaf(figure, at, polar(at, angle + side, size * 1.9), size * .42, lemonGreen, side * 3);
    lemon(figure, polar(at, angle, size * .6), size, angle);
}

void crownedLemonAlone(Figure& figure, double phase) {
    const double hop = 5 * pulse(phase, 2);
    // Outer leaves come first and the upright one last, on top. The lemon drawn afterwards hides
    // their feet. The crown takes the full hop, the blossom .6 and the fruit .4, so that the
    // leaves fly up furthest.
    for (double angle : {-1.15, 1.15, -.6, .6, 0.}) {
        const Point foot{75 + angle * 17, 44 - hop};
        greenLeaf(figure, foot, foot + dial(angle * (.8 + .04 * hop), 38 - 3 * std::abs(angle)), 9.5, lemonGreen, angle * -3);
    }
    lemon(figure, {75, 74 - hop * .4}, 63, -.1 + .08 * swing(phase, 2));
    jollyFace(figure, {.middle = {75, 75 - hop * .4}, .size = 27, .blush = 0xff7020, .closed = moment(phase, .25, .2), .laughs = pulse(phase, 2)});
    for (double side : {-1., 1.})
        for (int i = 2; i >= 0; i--) {
            const Point foot{75 + side * (4 + i * 11), 43 - i * i * .6 - hop * .6};
            greenLeaf(figure, foot, foot + Point{side * 19, -4}, 5, lemonGreen);
        }
    blossom(figure, {75, 42 - hop * .6}, 12, 0xfff4f8, 5, .4 * swing(phase));
}

void crownedLemon(Figure& figure, double phase) {
    crownedLemonAlone(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::gold);
    figure.outline({0x3c2802, .95});
}

}  // namespace art::slot_solvetta
