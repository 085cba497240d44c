/*
 * Fills in a SlotLook with what gives the game its appearance: symbols by key, reels, letters,
 * frame, scenes and the figures beside a win. It hands over drawing functions rather than finished
 * pictures, and the wheel from the carts serves again as the frame's corner and crest. The shut
 * and the open tool box go into the gallery under names of their own.
 */
#include "media/parts/Cheering.h"
#include "media/slots/games/slot_zorvandel/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_zorvandel {

void dress(SlotLook& look) {
    look.symbols = {{"S1", greenFlag}, {"W1", goldenCup}, {"A", bathtubCart}, {"B", barrelCart}, {"C", helmet}, {"D", pramWheel}, {"E", spanner}};
    look.reels = 0x1a4a9c;
    look.reelMaterial = reelMaterial::tiles;
    look.ranks = letters::covered(letters::enamelled(metal::chrome), matter::pearl, {0xffffff, 0xf0f8ff, 0xb8c8f0}, 7, 4);
    look.winner = cheering(tubRaces);
    look.companion = mirrored(cheering(barrelRaces), 150);
    look.winScenery = winScenery();
    look.scene = scene;
    look.bonusScene = bonusScene;
    look.frame = {.metal = &metal::chrome,
                  .enamel = {0x38384c, 0x20202c, 0x101018},
                  .glow = 0xffd890,
                  .repeat = 14,
                  .relief = [](double length, int) { return together({plate(0, -7, length / 2, 7), plate(length / 2, 0, length / 2, 7)}); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place, Point) { spokedWheel(figure, place, 21, 0); },
                  .crest = [](Figure& figure, Point centre) { spokedWheel(figure, centre, 18, 0); }};
    // These are the upper left and the lower right quarter of a square, so that repeats side by
    // side make a chequerboard.
    look.pattern = [](Point centre, double size) { return together({plate(centre.x - size / 2, centre.y - size / 2, size / 2, size / 2),
        plate(centre.x, centre.y, size / 2, size / 2)}); };
    look.more = [](Gallery& gallery, const SlotGame&) {
        gallery.add("btn_toolbox", [](cairo_t* c, const Wanted&) { toolBox(c, false); });
        gallery.add("toolbox_opened", [](cairo_t* c, const Wanted&) { toolBox(c, true); });
    };
}

}  // namespace art::slot_zorvandel
