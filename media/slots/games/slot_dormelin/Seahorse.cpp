/*
 * Draws the seahorse from back to front: fin and crest, the tail, the body over the tail's root,
 * and then the head. The phase drives four separate movements, namely the fin, the tail's curl,
 * the closing eye and the bubbles. The bubbles follow the outline and so stay free of it.
 */
#include "media/parts/Eyes.h"
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_dormelin/Symbols.h"

namespace art::slot_dormelin {

void seahorse(Figure& figure, double phase) {
    const double flutter = swing(phase, 4), curl = 3 * swing(phase, 2);
    const Paint violet = along({50, 10}, {110, 120}, {0xe8a8ff, 0xa84cf0, 0x6a28c8});
    for (int i = 0; i < 5; i++)
        figure.add(matter::silk, leaf({88, 74}, polar({88, 74}, -.75 + i * .33 + .12 * flutter, 38), 6.5), along({88, 74}, {126, 74}, {0x9a48e8, 0x68f0e8}));
    for (double a : {-.5, 0., .5, 1., 1.5, 2.}) figure.add(matter::horn, leaf({74, 30}, Point{74, 30} + dial(a, 28), 5), 0xff88d0);
    // Only the last four points take part in the curl, so the tail bends at its end and stays
    // attached to the body.
    const Line tail{{76, 82}, {86, 102}, {84, 120}, {68 + curl, 126}, {56 + curl, 116}, {61 + curl, 106}, {69 + curl, 111}};
    // The rungs get the same path and widths as the strand, so the rings taper with the tail.
    figure.add(matter::wax, strand(tail, 24, 4), violet, drawn(rungs(tail, 24, 4, 16), {0x40148c, .55}, 1.3));
    // This line is not drawn itself; it only guides the rings across the body.
    const Line trunk = "80,34 78,54 70,74 80,98";
    figure.add(matter::wax, blob("70,38 88,32 94,50 94,72 90,98 74,100 54,88 49,68 60,52"), violet,
               all({painted(blob("40,50 66,48 64,72 78,102 40,104"), down(50, 100, {0xfff0c8, 0xffb890})),
                    drawn(rungs(trunk, 54, 54, 9), {0x5a2098, .5}, 1.3)}));
    figure.add(matter::wax, together({oval({71, 29}, 20, 17, -.3), strand("62,33 46,39 30,43", 17, 9), oval({29, 43}, 4, 7.4, -.3)}), violet);
    eyeIn(figure, {.centre = {66, 27}, .radius = 5.6, .bright = 0x68f0d8, .dark = 0x0a5464, .lid = 0xb860f4,
                   .closed = moment(phase, .5, .25)}, disc({67.5, 26.5}, 8));
    figure.smudge(disc({73, 38}, 4.6), {0xff68a8, .7}, 1.6);
    figure.outline({0x20083c, .95});
    // The bubbles zigzag upwards and grow: x is 19, 26, 19 and the radius 2.6, 3.6, 4.6.
    for (int i = 0; i < 3; i++) bubble(figure, {19. + i % 2 * 7, 34 - i * 11 - 3 * pulse(phase)}, 2.6 + i);
}

}  // namespace art::slot_dormelin
