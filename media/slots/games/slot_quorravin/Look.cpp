/*
 * Fills in the look of the slot: symbols, colours, lettering, reel frame and backgrounds. dress
 * leaves the win figures to setCheeringFigures and the bonus stage to dressStage, and sets the
 * rest itself. Symbols and frame ornaments are stored as functions to be run later, so the lambdas
 * capture nothing and work only from their arguments.
 */
#include "media/slots/games/slot_quorravin/Ornaments.h"
#include "media/slots/games/slot_quorravin/Symbols.h"

namespace art::slot_quorravin {

void dress(SlotLook& look) {
    setCheeringFigures(look);
    look.winScenery = winScenery();
    look.cloth = 0x14704c;
    look.symbols = {{"icon_scatter", jadeToad}, {"icon_wild", jadeCarp},    {"icon_bonus", redEnvelope}, {"icon_compase", ringedCompass},
                    {"icon_coin", tiedCoins},   {"icon_hulu", bottleGourd}, {"icon_fans", featherFan}};
    look.reels = 0x1a3060;
    look.face.rankFace = typeface::romance.rankFace;  // the title's typeface is too thin to be carved
    look.face.swell = 4.4;
    look.reelMaterial = reelMaterial::planks;
    look.ranks = letters::carved(0xc86848);
    look.scene = scene;
    dressStage(look);
    look.frame = {.metal = &metal::oldBronze,
                  .enamel = rosewood,
                  .glow = 0x4ee4a6,
                  .repeat = 20,
                  .relief = [](double length, int) { return wire("0,5 | 15,5 | 15,-5 | 5,-5 | 5,0 | 10,0", length * .1); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place, Point) {
                      figure.add(matter::forged(metal::oldBronze, 3), star(place, 4, 28, 19));
                      figure.add(matter::gem, ring(place, 15, 5), 0x38d890);
                  },
                  .crest = [](Figure& figure, Point centre) {
                      // Only the width is stretched: the half width of 40 becomes 68 while the
                      // height stays.
                      figure.add(matter::cast(metal::oldBronze), scaled(cloudScroll(centre + Point{0, 8}, 40), centre, 1.7, 1));
                      compass(figure, centre, 26, 0);
                  }};
    look.pattern = cloudScroll;
    look.lineBox = [](Point middle, double w, double h) {
        // Scaling comes before moving because it works about the origin; the other way round it
        // would shift the middle too.
        return moved(scaled(facet("-.6,-1 .6,-1 1,-.5 1,.5 .6,1 -.6,1 -1,.5 -1,-.5"), {0, 0}, w / 2, h / 2), middle);
    };
}

}  // namespace art::slot_quorravin
