/*
 * Fills in the slot's look: it hands over this game's painters as functions, for whoever draws the
 * reels to call, and sets the colours and materials around them. The jaguar serves twice, as a
 * symbol and as the standing wild, with the same colours in both. The roaring jaguar and the
 * cheering macaw are wrapped for the win.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Ranks.h"
#include "media/slots/games/slot_esquavar/Symbols.h"
#include "media/slots/TallWild.h"

namespace art::slot_esquavar {

void dress(SlotLook& look) {
    look.base = 0x0a4424;
    look.reels = 0x14824a;
    look.symbols = {{"S1", stoneWheel}, {"W1", upperThird(jaguar, metal::gold, 0x201004)}, {"A", macaw}, {"B", cocoaPod}, {"C", treeFrog},
                    {"D", obsidianMirror}, {"E", hibiscus}};
    look.standingWild = standing(jaguar, metal::gold, 0x201004, 0);
    look.reelMaterial = reelMaterial::silk;
    look.ranks = letters::covered(letters::hewn(0xb0b09c, 30), matter::leaf, {0xa8e068, 0x4c9a2c, 0x1c5a1c}, 5, 5);
    look.winner = cheering(roaringJaguar, 0x201004);
    look.companion = cheering(cheeringMacaw, 0x201004);
    look.scene = scene;
    look.winScenery = winScenery();
    look.frame.enamel = {0x30b898, 0x14806c, 0x0c5048};
    look.frame.repeat = 22;
    // The steps fill 1 to 21 of the repeat of 22, which leaves a gap of 2 between neighbours.
    look.frame.relief = [](double, int) { return facet("1,6 1,2 5,2 5,-2 8,-2 8,-6 14,-6 14,-2 17,-2 17,2 21,2 21,6"); };
    look.frame.corner = [](Figure& figure, Point at, Point inward) { hibiscusFlower(figure, at, 21, inward.x); };
    look.pattern = [](Point at, double size) {  // the jaguar's paw
        const Shape toes = together({oval({-.72, -.2}, .2, .28, -.4), oval({-.28, -.62}, .21, .3, -.1)});
        // Drawn in units of about 1 round {0, 0}; scaling must precede the move, or at would be
        // scaled too.
        return moved(scaled(together({toes, mirrored(toes, 0), blob("0,-.2 .5,.2 .46,.66 0,.56 -.46,.66 -.5,.2")}), {0, 0}, size * .5, size * .5), at);
    };
    look.lineBox = [](Point middle, double w, double h) { return plate(middle.x - w / 2, middle.y - h / 2, w, h, 1); };
}

}  // namespace art::slot_esquavar
