/*
 * Paints one charger from back to front, with a single placement carrying head, head plate and
 * bridle through the same toss while the cloth and its swan stay still.
 */
#include "media/parts/Busts.h"
#include "media/parts/Horses.h"
#include "media/parts/Motion.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_dervanth/Symbols.h"

namespace art::slot_dervanth {

// The charger wears plumes and its rider's colours.
void charger(Figure& figure, double phase) {
    const double toss = .06 * swing(phase, 2);
    const Placement poll{{79, 38}, .75, -.4 + toss, true};
    horseHead(figure, {.coat = {0xf8b070, 0xb05c28, 0x4c1c0c}, .mane = {0x90583c, 0x402018, 0x140808}, .gape = .5 * pulse(phase, 2), .wind = .4 + swing(phase,
                                                                                                              2)}, poll);
    const Shape cloth = blob("84,94 | 106,80 126,100 134,140 | 58,140 | 66,118");
    figure.add(matter::silk, cloth, along({60, 60}, {140, 134}, {0x70b0ff, 0x2060e0, 0x1030a0}), drawn(cloth, 0xffd860, 7));
    swan(figure, {100, 117}, .5);
    figure.add(matter::cast(metal::silver), poll(blob("30,12 | 46,28 66,50 | 60,58 44,46 | 34,30 |")));
    bridle(figure, poll, 0xd81c38, metal::gold);
    // The three plumes spring from one root and swing three times as far as the head turns: at a
    // full swing the head tilts by .06 and the plumes by .18.
    for (int i = -1; i <= 1; i++) feather(figure, {{79, 36}, Point{79, 36} + dial(-.5 + i * .5 + toss * 3, 29), 6.4, 0xa8c4f0, white, -2});
    endBelow(figure, 134);
    figure.outline({0x140c20, .95});
}

}  // namespace art::slot_dervanth
