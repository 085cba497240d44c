/*
 * Draws a whole kiwi with a cut half in front of it. The whole fruit bobs, while the half stays in
 * place and its flesh turns to and fro about the heart. Both coats of hair share one direction,
 * away from a common point.
 */
#include "media/parts/Fur.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_vessarop/Fruit.h"
#include "media/slots/games/slot_vessarop/Symbols.h"

namespace art::slot_vessarop {

static Drawing kiwiFlesh(Point heart, double turn) {
    // Captures by value because the drawing is returned and runs after the parameters are gone.
    return [=](cairo_t* c) {
        for (int i = 0; i < 30; i++) {
            // Thirty rays 12 degrees apart make the full circle. Long rays get the nearer seeds
            // and short rays the farther ones; the .1 puts a seed about midway between two rays.
            const double a = turn + i * pi / 15;
            painted(leaf(polar(heart, a, 10), polar(heart, a, i % 2 ? 41 : 34), 1.3), {0xf0ffb0, .6})(c);
            const double far = i % 2 ? 19 : 25;
            painted(oval(polar(heart, a + .1, far), 3, 1.5, a + .1), 0x1c1408)(c);
        }
        // Painted last to cover the inner ends of the rays, which start at 10.
        painted(oval(heart, 13, 15), around(heart, 15, {{0, 0xffffe8}, {.7, 0xf4f8c0}, {1, {0xe0f490, .3}}}))(c);
    };
}

void kiwi(Figure& figure, double phase) {
    const Coat fuzz{.colours = {0xe8c080, 0xa87438, 0x5a3414}, .length = 3.6, .strength = .55, .direction = awayFrom({88, 40})};
    const Point whole{95, 49 - 3 * pulse(phase, 2)}, heart{58, 80};
    figure.add(matter::fur, oval(whole, 48, 37, -.45), around(whole + Point{-6, -16}, 60, {0xd0a058, 0x96642c, 0x54300e}),
               hairs(1500, {40, 0}, {150, 100}, fuzz));
    figure.add(matter::wood, oval(whole + Point{42, -21}, 3.4, 6, -.45), 0x3a2008);
    // The fuzzy back is shifted 7 to the right, so it shows about 11 units beyond the cut face
    // there and gives the half its thickness.
    figure.add(matter::fur, oval(heart + Point{7, 1}, 50, 47), 0x7a4c1c, hairs(900, {10, 30}, {120, 130}, fuzz, 3));
    figure.add(pulp, disc(heart, 46), 0x8a6420,
               painted(disc(heart, 43.5), around(heart, 44, {{0, 0xd8f060}, {.5, 0x5ab818}, {.8, 0x84dc28}, {1, 0xa8e84a}}),
                       kiwiFlesh(heart, .4 * swing(phase))));
    figure.shine({42, 60}, 26, {0xffffff, .18 + .25 * pulse(phase)});
    figure.outline({0x241404, .95});
}

}  // namespace art::slot_vessarop
