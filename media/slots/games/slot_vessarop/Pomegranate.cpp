/*
 * Draws a pomegranate that bursts open in time with the phase: one value drives its top, its split
 * body and the drops around it.
 */
#include "media/parts/Motion.h"
#include "media/slots/games/slot_vessarop/Fruit.h"
#include "media/slots/games/slot_vessarop/Symbols.h"

namespace art::slot_vessarop {

void pomegranate(Figure& figure, double phase) {
    const double burst = pulse(phase, 2);
    pomegranateTop(figure, burst);
    splitPomegranate(figure, {75, 77}, 51, burst);
    // The drops move from 60 to 65 units away as the burst goes from 0 to 1.
    for (double angle : {.62, .86, 2.4}) flyingDrop(figure, polar({75, 77}, angle, 60 + 5 * burst), angle + pi, 4.6, 0xf01840);
    figure.outline({0x30020e, .95});
}

}  // namespace art::slot_vessarop
