/*
 * Gives the slot its look by filling in the SlotLook it is handed: colours, symbols, cheering
 * figures, scenery and frame. The drawings are passed on as functions, not run here, while
 * winScenery is called at once for its set of parts. Fields not assigned here keep what the caller
 * put in them.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Gems.h"
#include "media/slots/games/slot_amberquist/Symbols.h"

namespace art::slot_amberquist {

void dress(SlotLook& look) {
    look.reelMaterial = reelMaterial::silk;
    look.cloth = 0x5a2498;
    look.base = 0x0c4a54;  // amber, bronze and feathers stand out against the green of the sea
    look.reels = 0x108298;
    look.symbols = {{"iconScatter", amberBee}, {"iconKing", emperor}, {"iconQueen", empress}, {"iconHawk", perchedEagle},
                    {"iconChariot", chariot},
                    {"iconHorn", curvedHorn}, {"iconGrape", grapeDish}, {"iconPouch", coinPouch}, {"iconGoblet", goblet}, {"iconScroll", sealedScroll}};
    look.winner = cheering(victor, 0x240c04);
    look.companion = cheering(eagleWithLaurel, 0x240c04);
    look.scene = scene;
    look.winScenery = winScenery();
    // The metal is held by pointer. Each leaf of the relief reaches 2 beyond its section and so
    // overlaps the next.
    look.frame = {.metal = &metal::gold,
                  .enamel = {0x9a50f0, 0x5c24b0, 0x381478},
                  .glow = 0xffb838,
                  .repeat = 13,
                  .relief = [](double length, int) { return together({leaf({0, 0}, {length + 2, -6}, 2.4), leaf({0, 0}, {length + 2, 6}, 2.4)}); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place, Point inward) {
                      // Two sprays, 45 degrees to either side of `inward`. For (1, 1) they run
                      // along the two edges that meet in the corner, and the stone hides where
                      // they start.
                      for (double side : {-pi / 4, pi / 4}) laurel(figure, {place, polar(place, angleOf({0, 0}, inward) + side, 40)}, 19);
                      cabochon(figure, place, 13, 13, 0xffa018, metal::gold);
                  },
                  .crest = [](Figure& figure, Point centre) {
                      for (double side : {-1., 1.}) laurel(figure, {centre + Point{0, 16}, centre + Point{side * 34, 14}, centre + Point{side * 62, 0}}, 20);
                      cabochon(figure, centre + Point{0, 4}, 15, 19, 0xffa018, metal::gold);
                  }};
    // The star's points reach .9 of the size, into the ring that spans .84 to 1, so the two join.
    look.pattern = [](Point centre, double size) { return together({ring(centre, size, size * .84), star(centre, 8, size * .9, size * .18)}); };
    // A hexagon two units wide and high, scaled by half of each measure: for 200 by 40 its tips
    // lie at 100 to either side and its upper edge runs from -70 to 70.
    look.lineBox = [](Point middle, double w, double h) {
        return moved(scaled(facet("-.7,-1 .7,-1 1,0 .7,1 -.7,1 -1,0"), {0, 0}, w / 2, h / 2), middle);
    };
}

}  // namespace art::slot_amberquist
