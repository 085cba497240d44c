/*
 * Fills in the look of one slot game: its colours, symbols, frame, scenery and celebrations. Much
 * of it is stored as drawing functions, which the slot code can call when it needs the picture.
 * The tall wild is set up twice, on guard for the normal look and punching for the free games.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Ranks.h"
#include "media/slots/games/slot_farvessa/Symbols.h"
#include "media/slots/Machine.h"
#include "media/slots/TallWild.h"

namespace art::slot_farvessa {

void dress(SlotLook& look) {
    look.base = 0x0c5460;
    look.reels = 0x28409c;
    look.symbols = {{"S1", roaringTiger}, {"W1", upperThird(championsHead, metal::gold, 0x200c08)}, {"A", championsBelt}, {"B", redGlove},
                    {"C", ringBell}, {"D", skippingRope}, {"E", waterBottle}};
    look.standingWild = standing(boxerOnGuard, metal::gold, 0x200c08, .015);
    look.reelMaterial = reelMaterial::quilt;
    look.ranks = letters::stitched(0x8a3c18, 0xfff0d0);
    look.winner = cheering(punchingTiger, 0x240c08);
    look.companion = cheering(championCheers, 0x240c08);
    look.scene = scene;
    look.winScenery = winScenery();
    look.frame.enamel = {0xffb838, 0xf08010, 0xb85008};
    look.frame.repeat = 15;
    look.frame.metal = &metal::gold;
    // Odd and even index values mirror the leaf up and down, so the relief zigzags along the
    // frame.
    look.frame.relief = [](double length, int index) { return leaf({length * .3, index % 2 ? -8. : 8.}, {length * .7, index % 2 ? 6. : -6.}, 3); };
    // The sign of inward.x sets the lean and, at size .3, also the side of the thumb.
    look.frame.corner = [](Figure& figure, Point at, Point inward) { boxingGlove(figure, at, .3, inward.x * .6, 0xe82028); };
    look.pattern = [](Point centre, double size) { return star(centre, 5, size * .55, size * .24); };
    look.more = [](Gallery& gallery, const SlotGame& game) {
        addTallWild(gallery, game.look, "boxingFree_", standing(boxerPunching, metal::gold, 0x200c08, .015));
    };
}

}  // namespace art::slot_farvessa
