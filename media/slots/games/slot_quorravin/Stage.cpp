// The bonus stage: red envelopes on a desk, from which the player picks.
#include "media/parts/Motion.h"
#include "media/slots/games/slot_quorravin/Ornaments.h"
#include "media/slots/games/slot_quorravin/Symbols.h"

namespace art::slot_quorravin {

static void sealedEnvelope(Figure& figure, double tilt, double open) {
    const auto placed = [&](const Shape& shape) { return turned(shape, {75, 80}, tilt); };
    // Scaling the height from 1 to -.95 about y 48 folds the flap over its hinge: the tip goes
    // from y 90 up to about 8.
    const Shape flap = placed(scaled(blob("22,48 | 128,48 | 112,70 75,90 | 38,70"), {0, 48}, 1, lerp(1, -.95, open)));
    const auto addFlap = [&] { figure.add(matter::lacquer(3), flap, open > .5 ? 0xb80c20 : 0xf83438, drawn(flap, 0xffc850, 3.4)); };
    // Past .55 the flap is painted before the body and so lies behind it; under .45 it is painted
    // after, in front. In between it is almost edge-on and left out, which hides the change of
    // side.
    if (open > .55) {
        addFlap();
        // At .55 the coins, of radius 17 at y 66, are still hidden by the body, whose top is at
        // 48. They then rise to 44, the middle one to 36.
        for (double x : {48., 102., 75.}) cashCoin(figure, {x, lerp(66, x == 75 ? 36 : 44, smooth(.55, 1, open))}, 17);
    }
    figure.add(matter::lacquer(3), placed(plate(22, 48, 106, 72, 6)), down(48, 120, {0xf03434, 0xd0142c, 0xa00820}),
               all({drawn(placed(plate(27, 53, 96, 62, 3)), 0xffc850, 1.4),
                    painted(placed(together({cloudScroll({46, 104}, 14), cloudScroll({104, 104}, 14)})), 0xffc850)}));
    if (open < .45) addFlap();
    if (open < .1) figure.add(matter::gem, placed(ring({75, 88}, 12, 4)), 0x38d890);
    figure.outline({0x340408, .95});
}

void dressStage(SlotLook& look) {
    look.bonusScene = bonusScene;
    look.covers = {{[](Figure& figure, double phase) { sealedEnvelope(figure, .06 * swing(phase), 0); },
                    [](Figure& figure, double t) { sealedEnvelope(figure, 0, t); }}};
}

}  // namespace art::slot_quorravin
