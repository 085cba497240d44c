#include "media/parts/Eyes.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_korvellon/Symbols.h"

namespace art::slot_korvellon {

void whiteElephant(Figure& figure, double phase) {
    const Paint hide = around({62, 36}, 96, {0xffffff, 0xe8e0f4, 0xa898c8});
    const double flap = 1 - .1 * pulse(phase, 2), lift = 10 * pulse(phase);
    figure.add(matter::hide, blob("34,126 | 38,92 75,70 112,92 116,126 |"), hide);
    for (Point at : placesAlong("34,88 44,112 75,120 106,112 116,88", 16)) orchid(figure, at, 12, 1, int(at.x) % 2 ? 0xc838e8 : 0xff58a8);
    const Shape ear = scaled(blob("54,30 34,18 12,26 5,50 16,74 34,88 50,72"), {54, 50}, flap, 1);
    figure.twins(matter::hide, ear, hide, painted(scaled(ear, {44, 50}, .72, .72), {0xff9ab8, .7}));
    figure.twins(matter::porcelain, strand("60,76 54,94 40,100", 9, 2), 0xfff0c0);
    const Line trunk{{75, 56}, {75, 84}, {80, 104 - lift * .4}, {96, 108 - lift}, {106, 94 - lift * 1.6}};
    figure.add(matter::hide, together({blob("75,18 88,13 102,26 104,50 96,72 75,82 54,72 46,50 48,26 62,13"), strand(trunk, 32, 10)}), hide,
               clipped(plate(60, 66, 60, 60), drawn(rungs(trunk, 26, 9, 13), {0x7868a0, .45}, 1.2)));
    for (double x : {58., 92.})
        eyeIn(figure, {.centre = {x, 53}, .radius = 4.6, .bright = 0xc88038, .dark = 0x3c1808, .lid = 0xd8c8e8,
                       .closed = moment(phase, .5, .25)}, oval({x, 52.5}, 6.4, 5.6));
    const Shape cloth = blob("52,20 | 62,10 88,10 98,20 | 90,38 75,58 | 60,38");
    figure.add(matter::silk, cloth, 0x18a878, drawn(cloth, 0xffc850, 6));
    figure.add(matter::chased(metal::gold, 3), star({75, 28}, 8, 13, 8));
    bead(figure, {75, 28}, 5, 0xf01848);
    figure.outline({0x241440, .95});
}

}  // namespace art::slot_korvellon
