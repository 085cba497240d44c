#include "records/slots/games/slot_amberquist.h"

#include "media/slots/MysterySymbol.h"
#include "media/slots/games/slot_amberquist/Symbols.h"

namespace art::features::slot_amberquist {

// Curtains that close from both sides before the mystery symbol is announced. Once closed, they show a wreath, with
// room in its middle for the scroll with the symbol.
static void curtains(cairo_t* c, const Wanted& wanted) {
    const auto [width, height] = wanted.size;
    const double closed = smooth(0, 1, (wanted.frame + 1.) / mysteryFrames);
    Figure figure(c, wanted.size);
    for (int fold = 0; fold < 9; fold++) {
        const double wide = width / 18 * closed, x = fold * wide;
        figure.addPair(matter::silk, plate(x - 2, -20, wide + 4, height + 40, wide / 2), down(0, height, {0x9a48f0, 0x5c24b0, 0x2c0c68}));
    }
    figure.add(matter::forged(metal::gold, 2), plate(-4, -4, width + 8, 14));
    if (closed > .9)
        for (double side : {-1., 1.}) {
            Line bough;
            for (double angle = .1; angle < 2.7; angle += .4) bough.push_back(Point{239, 167} + dial(pi - side * angle, 68));
            art::slot_amberquist::laurel(figure, bough, 22);
        }
    figure.canvas.put(c);
}

SlotFeatures describe() {
    return {.rules = mysteryRules(), .pictures = [](Gallery& gallery, const SlotGame& game) {
                addMystery(gallery, game, slots::amberquist::mystery, "wonFreeGame", "msScatter");
                gallery.addClip("mysteryScatter_", mysteryFrames, curtains);
            }};
}

}  // namespace art::features::slot_amberquist
