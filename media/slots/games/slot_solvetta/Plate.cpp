/*
 * Paints a ceramic plate with a sun that turns behind a winking face. paintedPlate works from a
 * centre and a radius, so that it serves both the symbol and the frame's crest; it draws rim,
 * ground and two layers of rays, then calls sunFace over their roots. sunPlate adds the nameplate
 * and the outline.
 */
#include "media/parts/Eyes.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_solvetta/Lemons.h"
#include "media/slots/games/slot_solvetta/Symbols.h"

namespace art::slot_solvetta {

static void sunFace(Figure& figure, Point centre, double size, double wink) {
    // Places on the face are given in units of its radius, so that all features scale with `size`;
    // only the rim of the eyes has a fixed width.
    const auto at = [&](double x, double y) { return centre + Point{x, y} * size; };
    figure.add(matter::enamel, disc(centre, size), around(at(-.2, -.3), size * 1.4, {0xfff8a0, 0xffd028, 0xf89a14}));
    for (double side : {-1., 1.}) {
        figure.smudge(disc(at(side * .56, .24), size * .2), {0xff5a3c, .7}, size * .06);
        // Only the eye at the right takes `wink`; the other stays open.
        eyeIn(figure, {.centre = at(side * .37, -.16), .radius = size * .15, .bright = 0x5ab4ff, .dark = cobalt, .lid = 0xffc028,
                       .rim = 0x5a2404, .rimWidth = 1.2, .closed = side > 0 ? wink : 0},
              almond(at(side * .16, -.1), at(side * .6, -.14), size * .2, size * .1));
        figure.mark(leaf(at(side * .16, -.46), at(side * .6, -.42), size * .04, side * -size * .09), 0xb8540a);
    }
    figure.mark(drawn(curve({at(-.1, .16), at(0, .22), at(.1, .16)}), 0xc8640c, size * .06));
    figure.mark(painted(blob({{at(-.4, .38), corner}, at(0, .46), {at(.4, .38), corner}, at(0, .74)}), 0xb81c24,
                        painted(oval(at(0, .42), size * .36, size * .13), white)));
}

void paintedPlate(Figure& figure, Point centre, double radius, double phase) {
    std::vector<Shape> lobes{disc(centre, radius * .9)}, scallops, dots;
    for (int i = 0; i < 16; i++) {
        const double a = i * pi / 8;
        // The lobes' centres at .82 and their radius of .18 make the rim reach exactly `radius`.
        // Neighbours lie about .32 apart, less than their width of .36, and so merge without gaps.
        // The dots sit half a step on, between the scallops.
        lobes.push_back(disc(polar(centre, a, radius * .82), radius * .18));
        scallops.push_back(leaf(polar(centre, a, radius * .79), polar(centre, a, radius * .98), radius * .06));
        dots.push_back(disc(polar(centre, a + pi / 16, radius * .86), radius * .035));
    }
    figure.add(matter::lacquer(radius * .08), together(lobes), cobalt, all({painted(together(scallops), glaze), painted(together(dots), 0xffd83c)}));
    figure.mark(disc(centre, radius * .76), along(centre - Point{radius, radius}, centre + Point{radius, radius}, {0xa8c0f0, 0xfffbee, 0xffffff}));
    // Odd rays come first and lie behind the even ones.
    for (int odd : {1, 0}) {
        std::vector<Shape> tongues;
        for (int i = odd; i < 16; i += 2) {
            // Over one phase the rays turn by a quarter. Each set repeats after an eighth of a
            // turn, so phase 1 looks like phase 0 and the loop has no jump. Another factor must
            // stay a multiple of pi / 4.
            const double a = i * pi / 8 + phase * pi / 2;
            tongues.push_back(strand({polar(centre, a, radius * .38), polar(centre, a + odd * .1, radius * .58),
                                      polar(centre, a, radius * .77)}, radius * .24, .5));
        }
        figure.add(matter::enamel, together(tongues), odd ? 0xf04a1c : 0xffa414);
    }
    // The face, at .47 of the radius, covers the rays' inner ends at .38.
    sunFace(figure, centre, radius * .47, moment(phase, .5, .4));
}

void sunPlate(Figure& figure, double phase) {
    paintedPlate(figure, {75, 62}, 59, phase);
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 117});
    figure.outline({0x0a1450, .95});
}

}  // namespace art::slot_solvetta
