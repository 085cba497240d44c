/*
 * Fills a SlotLook with this slot's colours, reel frame and drawing functions. Symbol codes are
 * tied to their painters in one table, while the squid and the captain are wrapped by cheering as
 * winner and companion, and the frame reuses buoyRing for its corners and crest.
 */
#include "media/parts/Cheering.h"
#include "media/slots/games/slot_delvarosk/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_delvarosk {

void dress(SlotLook& look) {
    look.reelMaterial = reelMaterial::planks;
    look.reels = 0x6c4c34;
    look.base = 0x0a5878;  // the tile's grey is too dull behind the symbols
    look.symbols = {{"S1", captain}, {"W1", squid},     {"A", trawler}, {"B", lighthouse}, {"C", crab},     {"D", tuna},
                    {"E", compass},  {"F", coiledRope}, {"G", boots},   {"H", lifeRing},   {"I", boatHook}, {"J", baitTin}};
    look.winner = cheering(squidWithItsCatch, 0x180828);
    look.companion = cheering(laughingCaptain, 0x180828);
    look.scene = scene;
    look.winScenery = winScenery();
    look.frame = {.metal = &metal::steel,
                  .enamel = {0xffa840, 0xf07010, 0xa84008},
                  .glow = 0xff8a1e,
                  .repeat = 10,
                  .relief = [](double length, int) { return oval({length / 2, 0}, 7.4, 3.4, .9); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place, Point) { buoyRing(figure, place, 20, pi / 4); },
                  .crest = [](Figure& figure, Point centre) { buoyRing(figure, centre, 24, pi / 4); }};
    // The motif is a fish of unit size, an oval body with a triangular tail reaching .75 to the
    // right, so at size 20 the tail ends 15 from the centre.
    look.pattern = [](Point centre, double size) { return moved(scaled(together({oval({-.15, 0}, .55, .28), facet(".3,0 .75,-.3 .75,.3")}),
        {0, 0}, size, size), centre); };
}

}  // namespace art::slot_delvarosk
