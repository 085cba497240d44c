// Five pots on the meadow, their lids rattling.
#include "media/parts/Motion.h"
#include "media/slots/games/slot_lantrevis/Luck.h"
#include "media/slots/games/slot_lantrevis/Symbols.h"

namespace art::slot_lantrevis {

static const Tones blackIron = metalCurve(0x08060c, 0x3c3848, 0xd8d8f0);

// Black iron with the rainbow in enamel around it, and more gold than it can hold.
static void closedPot(Figure& figure, double phase) {
    const double rattle = pulse(phase, 2);
    const auto lid = [&](const Shape& shape) { return turned(moved(shape, {22, -7 - 5 * rattle}), {97, 40}, .34 + .08 * swing(phase, 2)); };
    figure.add(matter::cast(blackIron), lid(blob("36,44 | 52,30 75,25 98,30 114,44 | 75,48")));
    figure.add(matter::cast(metal::gold), lid(together({wire("36,44 75,47 114,44", 5), ring({75, 22}, 7, 3)})));
    goldHeap(figure, {75, 54}, 56, 1.15 + .15 * rattle);
    pot(figure, {75, 52}, 52, blackIron);
    constexpr std::uint32_t bands[] = {0xff3a3a, 0xff9a1a, 0xffe63c, 0x3cd45a, 0x2aa8ff, 0x9a5af4};
    for (int i = 0; i < 6; i++) {
        const double y = 63 + i * 4.4, half = 41 + i * 1.9;
        for (const double side : {-1., 1.})  // on both sides of the clover's disc
            figure.add(matter::enamel, wire({{75 + side * half, y}, {75 + side * (half + 20) / 2, y + 3.4}, {75 + side * 23, y + 5}}, 4.2), bands[i]);
    }
    figure.shine({75, 44}, 44, {0xffd840, .3 + .3 * rattle});
    for (const Point at : Line("52,34 92,28 74,16")) figure.mark(star(at, 4, 6 + 5 * rattle, 1.8), {0xffffff, .95});
    figure.outline({0x0c0c14, .95});
}

void dressStage(SlotLook& look) {
    look.bonusScene = potMeadow;
    look.covers = {{closedPot}};
}

}  // namespace art::slot_lantrevis
