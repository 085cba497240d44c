/*
 * Draws three scoops of ice in a green glass with a wafer and a slice of citrus. The back comes
 * first: wafer, slice, top scoop, the two lower scoops over it, then the glass in front. Only the
 * top scoop and its two leaves share `hop`, and the slice swings by itself.
 */
#include "media/parts/Citrus.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_solvetta/Lemons.h"
#include "media/slots/games/slot_solvetta/Symbols.h"

namespace art::slot_solvetta {

static void scoop(Figure& figure, Point centre, double radius, const Tones& flavour) {
    const Matter frost{.depth = .8, .ambient = .82, .diffuse = .46, .gloss = .15, .focus = 8, .rim = .6, .bump = 1.8};
    std::vector<Shape> ball{oval(centre, radius, radius * .92)};
    // Seven small discs run from .25 to 2.89, almost half a turn along the underside, and give the
    // ball a ragged lower edge.
    for (int i = 0; i < 7; i++) ball.push_back(disc(polar(centre, .25 + i * .44, radius * .86), radius * .25));
    figure.add(frost, together(ball), around(centre - Point{6, 8}, radius * 1.5, flavour),
               spots(130, centre - Point{radius, radius}, centre + Point{radius, radius}, .5, 1.3, {0xffffff, .5}));
}

void lemonIce(Figure& figure, double phase) {
    const double hop = 6 * pulse(phase, 2);
    figure.add(matter::wood, strand("56,50 40,26 28,8", 11, 11), 0xe8a858,
               drawn(together({curve("22,20 38,10"), curve("30,31 46,21"), curve("37,42 53,32")}), 0x7a3814, 3.4));
    citrusSlice(figure, {111, 38}, 23, 0xffd414, 0xffe850, .5 * swing(phase));
    scoop(figure, {75, 37 - hop}, 24, {0xffffe8, 0xfff6a0, 0xf4d848});
    scoop(figure, {53, 61}, 24, {0xffffff, 0xfffad8, 0xe8d898});
    scoop(figure, {97, 61}, 24, {0xfcffd8, 0xe8f890, 0xb8d848});
    for (double side : {-1., 1.}) greenLeaf(figure, {75, 19 - hop}, {75 + side * 17, 10 - hop}, 5, lemonGreen);
    const Paint green = down(70, 130, {0x9af8d0, 0x1cb884, 0x0a7458});
    figure.add(matter::glass, blob("70,100 | 70,116 48,125 50,130 | 100,130 | 102,125 80,116 80,100 |"), green);
    // The outer petals come first and the middle one last, so that it lies in front. Feet are
    // drawn together and tips spread: x 40 has its foot at 79.8 and its tip at 119.8, 3.2 higher
    // than the middle petal's.
    for (double x : {-40., 40., -22., 22., 0.})
        figure.add(matter::glass, blob({{75 + x * .12, 109, corner}, {75 + x * .8 - 11, 92}, {75 + x * 1.08 - 10, 76}, {75 + x * 1.12, 71 - std::abs(x) * .08},
                                        {75 + x * 1.08 + 10, 76}, {75 + x * .8 + 11, 92}}), green);
    figure.outline({0x0c3024, .95});
}

}  // namespace art::slot_solvetta
