/*
 * Draws a turtle in layers from back to front: two flippers, the shell, a third flipper, then neck
 * and head with the face on top. One swing of the phase moves all three flippers, while a separate
 * pulse opens the mouth.
 */
#include "media/paint/Clay.h"
#include "media/parts/Eyes.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_dormelin/Symbols.h"

namespace art::slot_dormelin {

static void carapace(Figure& figure) {
    const Shape dome = blob("10,78 16,50 38,28 66,22 92,34 106,58 104,82 84,100 52,104 24,96");
    const Shape joints = together({curve("30,62 44,50 62,50 70,64 60,80 40,80 30,62"), curve("44,50 42,34 52,26"), curve("62,50 74,36 70,24"),
                                   curve("70,64 92,60 104,54"),
                                   curve("60,80 70,92 68,102"), curve("40,80 32,92 34,100"), curve("30,62 16,60 12,64"), curve("92,60 92,40"),
                                   curve("70,92 92,84 102,86")});
    // The joints are used twice, pressed into the clay as creases and drawn as dark lines, so that
    // groove and colour fall together. A change to their curves moves both.
    Clay(figure).mass(dome, .9).crease(drawn(joints, white, 3), 4, .8).finish(matter::lacquered,
                                                                              all({filled(around({46, 44}, 74, {0xd8f058, 0x58a828, 0x1c5420})),
                                                                                                     drawn(joints, {0x123c10, .7}, 2.6)}));
    figure.add(matter::horn, strand("8,80 26,98 54,107 86,102 108,82", 10, 10), 0xf4d860, drawn(rungs("8,80 26,98 54,107 86,102 108,82", 12, 12, 9),
                                                                                                {0x8c6410, .7}, 1.4));
}

// The turtle comes swimming out of the reef, laughing.
void turtle(Figure& figure, double phase) {
    const double stroke = swing(phase, 2);
    const Paint hide = along({60, 20}, {120, 130}, {0xc8ff70, 0x58c848, 0x1c7c40});
    const Drawing freckles = spots(150, {0, 0}, {150, 134}, 1.4, 3.2, {0x146838, .5});
    // Only the outline turns about its root. The colours and freckles are laid out for the whole
    // turtle and do not turn with the flipper.
    const auto flipper = [&](const Shape& shape, Point root, double turn) {
        Clay(figure).mass(turned(shape, root, turn), .45).finish(matter::hide, all({filled(hide), freckles}));
    };
    flipper(blob("92,74 112,74 132,84 149,104 | 130,108 110,100 94,92"), {100, 82}, .14 * stroke);
    flipper(blob("22,88 8,100 2,118 | 18,116 36,102"), {26, 92}, .2 * stroke);
    carapace(figure);
    // Comes after the shell in order to lie over it, and turns against the other two flippers
    // because of the minus sign.
    flipper(blob("60,88 84,90 106,104 120,122 118,132 | 94,128 70,116 56,102"), {68, 94}, -.14 * stroke);
    Clay(figure).mass(strand("86,76 102,66 114,60", 34, 30), .7).mass(blob("117,28 136,36 143,56 134,76 116,82 98,74 92,54 100,36"), .85)
        .finish(matter::hide, all({filled(along({100, 26}, {130, 84}, {0xd0ff80, 0x68d048, 0x2c9444})), spots(14, {100, 28}, {134, 38}, 1.4, 2.8,
                                                                                                              {0x146838, .55})}));
    // The centre of each eye is drawn 12 percent of the way towards x 117, so 107 becomes 108.2
    // and 128 becomes 126.68, while the ovals stay at 107 and 128.
    for (const double x : {107., 128.})
        eyeIn(figure, {.centre = {x + (117 - x) * .12, 49}, .radius = 6, .bright = 0xe8a038, .dark = 0x4a2408, .lid = 0x88e058, .closed = moment(phase, .5,
                                                                                                              .25)},
              oval({x, 47}, 8, 10));
    const double laugh = 1.5 * pulse(phase, 4);
    // The upper lip has fixed points; the lower lip and the tongue go down with the laugh, so the
    // mouth opens downwards only.
    figure.mark(painted(blob({{102, 62, corner}, {117, 66}, {133, 61, corner}, {127, 72 + laugh}, {118, 76 + laugh}, {108, 73 + laugh}}), 0x5a1418,
                        painted(oval({118, 77 + laugh}, 9, 5), 0xff8090)));
    figure.mark(together({disc({114, 58}, 1), disc({120, 58}, 1)}), 0x144020);
    figure.outline({0x06280e, .95});
}

}  // namespace art::slot_dormelin
