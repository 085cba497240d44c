/*
 * Fills in the look of this slot: its colours, the drawing that belongs to each symbol's key, the
 * two cheering figures, the sceneries and the frame. Drawings are handed over as functions.
 */
#include "media/parts/Cheering.h"
#include "media/slots/games/slot_talmerosk/Symbols.h"

namespace art::slot_talmerosk {

void dress(SlotLook& look) {
    look.base = 0x221460;
    look.reels = 0x30209c;
    look.metal = &metal::silver;
    look.symbols = {{"S1", scatterPlanet}, {"W1", catAstronaut}, {"W2", wildTug}, {"A", asteroid}, {"B", moonBuggy}, {"C", glassGarden},
                    {"D", radarDish}, {"E", fuelCell}};
    look.reelMaterial = reelMaterial::night;
    look.ranks = letters::neon();
    look.winner = cheering(catCheers, 0x10082c);
    look.companion = cheering(tugCheers, 0x10082c);
    look.winScenery = winScenery();
    look.scene = scene;
    look.frame.enamel = {0x28c8f0, 0x5030c8, 0xc828b0};
    look.frame.repeat = 30;
    look.frame.relief = [](double length, int) { return facet({{3, 5}, {9, -5}, {length - 3, -5}, {length - 9, 5}}); };
    look.frame.corner = [](Figure& figure, Point place, Point inward) { ringedPlanet(figure, place, 15, inward.x > 0 ? -.4 : .4); };
    // A hexagon with its points at left and right, built around {0, 0} and then moved to the
    // middle. At w = 100 the flat top runs from -34 to 34.
    look.lineBox = [](Point middle, double w, double h) {
        return moved(facet({{-w / 2, 0}, {-w * .34, -h / 2}, {w * .34, -h / 2}, {w / 2, 0}, {w * .34, h / 2}, {-w * .34, h / 2}}), middle);
    };
}

}  // namespace art::slot_talmerosk
