/*
 * Fills in the look of this slot: it ties each symbol code to its drawing function, passes the two
 * backgrounds on as functions without calling them, and describes the frame and line shapes by
 * lambdas that work from the sizes they receive.
 */
#include "media/parts/Gems.h"
#include "media/slots/games/slot_quillomar2/Symbols.h"

namespace art::slot_quillomar2 {

void dress(SlotLook& look) {
    look.reelMaterial = reelMaterial::water;
    setCheeringFigures(look);
    look.winScenery = winScenery();
    look.cloth = 0x0c5c8c;
    look.symbols = {{"S1", lampRing}, {"W1", goldenPearl}, {"A", starryManta}, {"B", helmetDiver}, {"C", pearlClam},
                    {"D", moray}, {"E", urchin}, {"F", sponge}, {"G", netBag}, {"H", sunkenCoin}};
    look.reels = 0x1c3c98;
    look.scene = scene;
    look.bonusScene = bonusScene;
    look.frame.enamel = {0x6cd0f8, 0x1c7cc8, 0x0a3c80};
    look.frame.glow = 0xa0f4ff;
    look.frame.repeat = 30;
    // The disc is flattened around (0, 0) first and moved afterwards, which keeps it centred at
    // half of any length.
    look.frame.relief = [](double length, int) { return moved(scaled(disc({0, 0}, 6), {0, 0}, 1, .8), {length / 2, 0}); };
    look.frame.corner = [](Figure& figure, Point at, Point) {
        figure.add(matter::forged(metal::seaSilver, 4), star(at, 8, 23, 17));
        pearl(figure, at, 12);
    };
    look.pattern = [](Point centre, double size) { return ring(centre, size * .5, size * .42); };
    look.lineBox = [](Point middle, double w, double h) { return plate(middle.x - w / 2, middle.y - h / 2, w, h, h / 2); };
}

}  // namespace art::slot_quillomar2
