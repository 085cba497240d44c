#include "records/slots/games/slot_korvellon.h"

#include "media/slots/MysterySymbol.h"
#include "media/slots/games/slot_korvellon/Symbols.h"

namespace art::features::slot_korvellon {

static void openingOrchid(cairo_t* c, const Wanted& wanted) {
    const auto [width, height] = wanted.size;
    const double open = (wanted.frame + 1.) / mysteryFrames;
    const Point heart{width / 2, height / 2};
    painted(plate(0, 0, width, height, 4), around(heart, width / 2, {{0, {0x8a2c9c, open}}, {1, {0x1c0630, open}}}))(c);
    Figure figure(c, wanted.size);
    for (double side : {-1., 1.})
        for (double y : {-70., 70.}) art::slot_korvellon::orchid(figure, heart + Point{side * 186, y}, 14 + 44 * open, open, 0xff58b0);
    art::slot_korvellon::orchid(figure, heart, 24 + 110 * open, open);
    figure.canvas.put(c);
}

SlotFeatures describe() {
    return {.rules = mysteryRules(), .pictures = [](Gallery& gallery, const SlotGame& game) {
                addMystery(gallery, game, slots::slot_korvellon_bonusGame, "txt_10FreeGames", "slot_korvellon_freegameTxt2");
                gallery.addClip("orchid_", mysteryFrames, openingOrchid);
            }};
}

}  // namespace art::features::slot_korvellon
