// Five pots on the meadow, their lids rattling.
#include "media/parts/Motion.h"
#include "media/slots/games/slot_lantrevis/Luck.h"
#include "media/slots/games/slot_lantrevis/Symbols.h"

namespace art::slot_lantrevis {

static void closedPot(Figure& figure, double phase) {
    const double rattle = pulse(phase, 2);
    const auto lid = [&](const Shape& shape) { return turned(moved(shape, {0, -4 * rattle}), {75, 50}, .08 * swing(phase, 2)); };
    goldHeap(figure, {75, 52}, 50, .3);
    pot(figure, {75, 52}, 52, metal::iron);
    figure.add(matter::cast(metal::iron), lid(blob("30,46 | 48,29 75,23 102,29 120,46 | 75,50")));
    figure.add(matter::cast(metal::gold), lid(together({wire("30,46 75,49 120,46", 6), ring({75, 18}, 9, 4.5)})));
    figure.shine({75, 50}, 46, {0xffe070, .5 * rattle});
    figure.outline({0x0c0c18, .95});
}

void dressStage(SlotLook& look) {
    look.bonusScene = potMeadow;
    look.covers = {{closedPot}};
}

}  // namespace art::slot_lantrevis
