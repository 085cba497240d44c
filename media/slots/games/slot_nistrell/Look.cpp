/*
 * Fills a SlotLook with what gives this game its appearance, from the symbols and ranks to the
 * frame and the scene. dress replaces the fields it names and leaves the others as they were, with
 * setCheeringFigures supplying the winner and the companion.
 */
#include "media/parts/Gems.h"
#include "media/slots/games/slot_nistrell/Symbols.h"

namespace art::slot_nistrell {

void dress(SlotLook& look) {
    setCheeringFigures(look);
    look.winScenery = winScenery();
    look.symbols = {{"S1", cocoaPod}, {"W1", towerCake},    {"A", creamSwan}, {"B", gingerbreadHouse},
                    {"C", macaroons}, {"D", cherryPraline}, {"E", candyCane}};
    look.reels = 0x50207c;
    look.reelMaterial = reelMaterial::tiles;
    look.ranks = letters::covered(letters::baked(0xb87038), matter::porcelain, {0xffffff, 0xfff4f0, 0xe0c0c8}, 6, 8);
    look.scene = scene;
    // Designators must keep the order in which the struct declares its fields, and a field left
    // out takes its default.
    look.frame = {.metal = &metal::gold,
                  .enamel = {0xffc0d8, 0xff78a8, 0xd04880},
                  .glow = 0xff9ab8,
                  .repeat = 22,
                  .relief = [](double length, int) { return disc({length / 2, 0}, 2.6); },
                  .inlay = [](Figure& figure, Point place, int index) { bead(figure, place, 6, index % 2 ? 0xfffaf0 : 0x7c3818); },
                  .corner = [](Figure& figure, Point place, Point) { peppermint(figure, place, 18); },
                  .crest = [](Figure& figure, Point centre) { peppermint(figure, centre, 22); }};
    look.pattern = [](Point centre, double size) { return heart(centre, size * .6); };
}

}  // namespace art::slot_nistrell
