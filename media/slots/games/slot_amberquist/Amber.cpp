/*
 * Draws the scatter symbol: a bee enclosed in a gold-rimmed piece of amber. The bee is a drawing
 * handed to the gem along with its specks, so it belongs to the stone, while highlight, shine and
 * name plate follow on top.
 */
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_amberquist/Symbols.h"

namespace art::slot_amberquist {

void amberBee(Figure& figure, double phase) {
    const Shape stone = blob("75,4 104,14 122,44 121,82 100,108 75,114 50,108 29,82 28,44 46,14");
    const Drawing bee = [&](cairo_t* c) {
        const double buzz = .25 * swing(phase, 4);
        // Legs, feelers and wings for the left of x = 75 only; `mirrored` adds the right. The
        // wings turn about their root at (70, 54).
        const Drawing half = all({drawn(together({curve("68,52 56,46 50,36"), curve("68,62 54,70 50,82"), curve("72,34 66,24 59,22")}), 0x401804, 2),
                                  painted(turned(together({leaf({70, 52}, {33, 44}, 10), leaf({70, 56}, {42, 68}, 6.5)}), {70, 54}, buzz), {0xfffbe0, .8})});
        half(c);
        mirrored(half)(c);
        painted(blob("75,58 87,66 86,84 75,99 | 64,84 63,66"), 0xffe028,
                drawn(together({curve("60,68 75,71 90,68"), curve("60,79 75,82 90,79"), curve("60,90 75,93 90,90")}), 0x301004, 5))(c);
        painted(together({oval({75, 52}, 10, 11), oval({75, 37}, 8, 6.5)}), 0x401804)(c);
    };
    // The same outline serves setting and stone. Scaled by 1.1 and .98, its right edge at 122
    // moves to 126.7 and 121.1, which leaves a gold border of about 5.6.
    figure.add(matter::cast(metal::gold), scaled(stone, {75, 62}, 1.1, 1.03));
    figure.add(matter::gem, scaled(stone, {75, 60}, .98, .94), around({82, 72}, 64, {0xffe068, 0xffa018, 0xd85404, 0x8a2400}),
               all({spots(40, {32, 10}, {118, 108}, .6, 1.8, {0xfff4c0, .5}), bee}));
    figure.mark(strand("41,46 48,27 66,15", 2, 6), {0xffffff, .7});
    figure.shine({75, 62}, 54, {0xffe8a0, .55 * pulse(phase, 2)});
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 118});
    figure.outline({0x381400, .95});
}

}  // namespace art::slot_amberquist
