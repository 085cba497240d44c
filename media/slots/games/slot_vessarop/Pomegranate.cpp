#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_vessarop/Fruit.h"
#include "media/slots/games/slot_vessarop/Symbols.h"

namespace art::slot_vessarop {

void pomegranate(Figure& figure, double phase) {
    const double burst = pulse(phase, 2);
    greenLeaf(figure, {84, 36}, {137, 20 - 5 * burst}, 10, summerGreen, -5);
    greenLeaf(figure, {66, 36}, {18, 26 - 5 * burst}, 8, summerGreen, 5);
    figure.add(rind, blob("62,36 | 63,24 54,10 | 66,16 | 68,5 | 75,15 | 83,5 | 85,16 | 96,10 | 87,24 88,36 |"), down(5, 36, {0xff9a50, 0xd81c38}));
    splitPomegranate(figure, {75, 77}, 51, burst);
    for (double angle : {.62, .86, 2.4}) flyingDrop(figure, polar({75, 77}, angle, 60 + 5 * burst), angle + pi, 4.6, 0xf01840);
    figure.outline({0x30020e, .95});
}

}  // namespace art::slot_vessarop
