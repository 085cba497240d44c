/*
 * Fills in the look of the slot: symbols, tall wild, letters, background, frame and pattern.
 * Mostly it stores drawing functions in the look, to be called when a picture is needed, and adds
 * a few small ones for the frame and the letters.
 */
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Ranks.h"
#include "media/slots/TallWild.h"
#include "media/slots/games/slot_norvessa/Symbols.h"

namespace art::slot_norvessa {

// Odd ranks get their blossoms at the left, even ranks at the right. Inward turns the sign, so the
// smaller blossom sits 20 towards the middle in both cases.
static void cherryAtFoot(Figure& figure, const Foot& foot) {
    const double x = foot.rank % 2 ? foot.left + 12 : foot.right - 12, inward = foot.rank % 2 ? 1 : -1;
    blossom(figure, {x + inward * 20, foot.y + 2}, 9, 0xff90b8, 5, 1);
    blossom(figure, {x, foot.y - 5}, 14, 0xff78a8, 5, .4 * swing(foot.phase));
}

void dress(SlotLook& look) {
    setCheeringFigures(look);
    look.winScenery = winScenery();
    look.base = 0x20508c;
    look.symbols = {{"S1", spinningTop}, {"W1", upperThird(fanDancer, metal::silver, 0x240c20)}, {"A", shopkeeper}, {"B", woodenShop},
                    {"C", birdOnTwig}, {"D", whiteCat}, {"E", dumplingStick}};
    // The same dancer, metal and colour as for W1; change both places together.
    look.standingWild = standing(fanDancer, metal::silver, 0x240c20, 0);
    look.reelMaterial = reelMaterial::silk;
    look.ranks = letters::folded();
    // This must follow the line above, which replaces the whole of ranks and would wipe out the
    // foot.
    look.ranks.foot = cherryAtFoot;
    look.scene = scene;
    look.frame.enamel = {0xffa8cc, 0xf070a8, 0xb84080};
    look.frame.repeat = 24;
    look.frame.relief = [](double length, int index) { return star({length / 2, 0}, 5, 7, 4, index); };
    look.frame.corner = [](Figure& figure, Point at, Point inward) { blossom(figure, at, 22, 0xff78a8, 5, inward.x); };
    // A cat's paw print: a pad and four toes at equal steps of .6, all in proportion to size.
    look.pattern = [](Point at, double size) { return together({oval(at, size * .3, size * .24),
        disc(at + dial(-.9, size * .46), size * .11), disc(at + dial(-.3, size * .46), size * .11),
        disc(at + dial(.3, size * .46), size * .11), disc(at + dial(.9, size * .46), size * .11)}); };
}

}  // namespace art::slot_norvessa
