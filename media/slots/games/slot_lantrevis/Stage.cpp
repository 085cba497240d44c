// Five pots on the meadow, their lids rattling.
#include "media/parts/Motion.h"
#include "media/slots/games/slot_lantrevis/Luck.h"
#include "media/slots/games/slot_lantrevis/Symbols.h"

namespace art::slot_lantrevis {

// Blue as the far end of the rainbow: it stands out from all the green, and gold shines from beneath the lid.
static const Tones blueIron = metalCurve(0x0c0840, 0x3038c0, 0xb8c8ff);

static void closedPot(Figure& figure, double phase) {
    const double rattle = pulse(phase, 2);
    const auto lid = [&](const Shape& shape) { return turned(moved(shape, {0, -5 - 6 * rattle}), {75, 50}, .05 + .08 * swing(phase, 2)); };
    figure.mark(oval({75, 50}, 52, 14), 0xfff8c0);
    goldHeap(figure, {75, 54}, 52, .5);
    pot(figure, {75, 52}, 52, blueIron);
    figure.shine({75, 48}, 40, {0xffc020, .25 + .3 * rattle});
    figure.add(matter::cast(blueIron), lid(blob("30,44 | 48,27 75,21 102,27 120,44 | 75,48")));
    figure.add(matter::cast(metal::gold), lid(together({wire("30,44 75,47 120,44", 6), ring({75, 16}, 9, 4.5)})));
    figure.lamp({75, 46}, 46, {0xffd850, .12 + .2 * rattle});
    figure.outline({0x0c0c28, .95});
}

void dressStage(SlotLook& look) {
    look.bonusScene = potMeadow;
    look.covers = {{closedPot}};
}

}  // namespace art::slot_lantrevis
