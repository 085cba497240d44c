/*
 * Fills in the look of this slot: colours, lettering, symbols, celebration figures, scenery and
 * frame. Most entries are painters handed over to be called later, and the lambdas capture
 * nothing, so they depend only on their arguments.
 */
#include "media/parts/Cheering.h"
#include "media/slots/games/slot_korvellon/Symbols.h"

namespace art::slot_korvellon {

void dress(SlotLook& look) {
    look.cloth = 0x0a6070;
    look.face.rankFace = typeface::romance.rankFace;  // the title's typeface is too thin for the reels
    look.face.swell = typeface::romance.swell;
    look.symbols = {{"icon_Orchid", violetOrchid}, {"icon_Lady", dancer}, {"icon_Elephant", whiteElephant}, {"icon_Temple", riverHall},
                    {"icon_Boat", fruitBoat}};
    look.reels = 0x1a8090;
    look.reelMaterial = reelMaterial::silk;
    look.ranks = letters::mosaic(0xffe0a0);
    look.winner = cheering(elephantSprays, 0x241440);
    look.companion = cheering(dancerCheers, 0x2c0c10);
    look.winScenery = winScenery();
    look.scene = scene;
    look.frame = {.metal = &metal::gold,
                  .enamel = {0x18b090, 0x0a6c70, 0x084858},
                  .glow = 0xffa8e8,
                  .repeat = 16,
                  .relief = [](double length, int) { return star({length / 2, 0}, 4, 7.6, 4.2); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place, Point) { orchid(figure, place, 28); },
                  .crest = [](Figure& figure, Point centre) {
                      // The leaves go in from the widest angle to the narrowest, so the inner ones
                      // lie on top. The outer are longer, 68 against about 43, and the orchid
                      // comes last, over their roots.
                      for (double out : {1.5, 1.1, .6})
                          for (double side : {-1., 1.})
                              figure.add(matter::chased(metal::gold, 3),
                                         leaf(centre + Point{0, 14}, centre + Point{0, 14} + dial(side * out, 26 + 28 * out), 8, side * 6));
                      orchid(figure, centre + Point{0, 4}, 25);
                  }};
    look.pattern = [](Point centre, double size) {
        std::vector<Shape> petals;
        for (int i = 0; i < 5; i++) petals.push_back(leaf(centre, centre + dial(i * 2 * pi / 5, size), size * .28));
        return together(petals);
    };
    // The box is drawn once on a grid from -1 to 1, then stretched to half the width and height
    // and moved. For 200 by 80 its points reach 100 to each side and 36 up and down.
    look.lineBox = [](Point middle, double w,
                      double h) { return moved(scaled(blob("-1,0 | -.6,-.9 .6,-.9 1,0 | .6,.9 -.6,.9"), {0, 0}, w / 2, h / 2), middle); };
}

}  // namespace art::slot_korvellon
