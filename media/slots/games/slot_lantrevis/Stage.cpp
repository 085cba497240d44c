// The bonus stage: five pots on a meadow, with rattling lids, from which the player picks.
#include "media/parts/Motion.h"
#include "media/slots/games/slot_lantrevis/LuckyThings.h"
#include "media/slots/games/slot_lantrevis/Symbols.h"

namespace art::slot_lantrevis {

static const Tones blackIron = metalCurve(0x08060c, 0x3c3848, 0xd8d8f0);

// A pot of black iron with the rainbow in enamel around it. The gold inside lifts the lid.
static void closedPot(Figure& figure, double phase) {
    const double rattle = pulse(phase, 2);
    const auto lid = [&](const Shape& shape) { return turned(moved(shape, {0, -2 - 4 * rattle}), {75, 40}, -.07 + .12 * swing(phase, 2)); };
    goldHeap(figure, {75, 54}, 58, .7);
    pot(figure, {75, 52}, 52, blackIron);
    constexpr std::uint32_t bands[] = {0xff3a3a, 0xff9a1a, 0xffe63c, 0x3cd45a, 0x2aa8ff, 0x9a5af4};
    for (int i = 0; i < 6; i++) {
        const double y = 63 + i * 4.4, half = 41 + i * 1.9;
        for (const double side : {-1., 1.})  // on both sides of the clover's disc
            figure.add(matter::enamel, wire({{75 + side * half, y}, {75 + side * (half + 20) / 2, y + 3.4}, {75 + side * 23, y + 5}}, 4.2), bands[i]);
    }
    figure.add(matter::cast(blackIron), lid(blob("28,42 | 46,29 75,23 104,29 122,42 | 75,50")), white,
               drawn(lid(curve("44,36 75,30 106,36")), {0xffffff, .35}, 3));
    figure.add(matter::cast(metal::gold), lid(together({wire("28,43 75,49 122,43", 6), ring({75, 18}, 8, 3.4)})));
    figure.shine({75, 50}, 44, {0xffd840, .3 + .3 * rattle});
    for (const Point at : Line("36,46 112,45 74,52")) figure.mark(star(at, 4, 6 + 5 * rattle, 1.8), {0xffffff, .95});
    figure.outline({0x0c0c14, .95});
}

void dressStage(SlotLook& look) {
    look.bonusScene = bonusScene;
    look.covers = {{closedPot}};
}

}  // namespace art::slot_lantrevis
