/*
 * Draws a football as a lit disc with its patches painted on, and builds symbols from it by adding
 * part after part. The pattern repeats every fifth of a turn, so rolling by that much per unit of
 * phase closes the loop. The golden ball alone gets no outline; the wild symbol adds the name
 * plate, outline and halo after it, in that order.
 */
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_ulvarine/Symbols.h"

namespace art::slot_ulvarine {

void football(Figure& figure, Point centre, double radius, Colour leather, Colour patches, double turn) {
    const Matter hide{.depth = .95, .ambient = .72, .diffuse = .55, .gloss = .6, .focus = 16, .rim = .8, .bump = .5};
    figure.add(hide, disc(centre, radius), leather, [=](cairo_t* c) {
        const auto at = [&](double fifths, double out) { return LinePoint(centre + dial(turn + fifths * fullTurn / 5, radius * out), corner); };
        const auto seam = [&](const Line& line) { drawn(curve(line), mix(leather * .4, patches, .4), radius * .035)(c); };
        painted(facet({at(0, .36), at(1, .36), at(2, .36), at(3, .36), at(4, .36)}), patches)(c);
        // The outer corners at 1.06 lie past the rim, so the patches run off the disc. The second
        // seam ends where the next patch begins, since (i + 1) - .27 = i + .73.
        for (int i = 0; i < 5; i++) {
            painted(facet({at(i, .66), at(i + .27, .84), at(i + .17, 1.06), at(i - .17, 1.06), at(i - .27, .84)}), patches)(c);
            seam({at(i, .36), at(i, .66)});
            seam({at(i + .27, .84), at(i + .73, .84)});
        }
    });
}

void goldenBallAlone(Figure& figure, double phase) {
    football(figure, {75, 62}, 52, 0xffd838, 0xb05c08, .2 + phase * fullTurn / 5);
    figure.shine({56, 40}, 36, {0xfffbe0, .45 + .3 * pulse(phase, 2)});
    figure.mark(star({110, 26}, 4, 13 + 5 * pulse(phase, 2), 2.4), white);
}

void goldenBall(Figure& figure, double phase) {
    goldenBallAlone(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::silver, {75, 118});
    figure.outline({0x3c1c04, .95});
    figure.halo({75, 62}, 64, {{0, {0xfff0a0, .9}}, {.8, {0xffe070, .7}}, {1, {0xffd040, 0}}});
}

void matchBall(Figure& figure, double) {
    football(figure, {75, 66}, 62, white, 0x1c2038, .3);
    figure.outline({0x0c1024, .95});
}

}  // namespace art::slot_ulvarine
