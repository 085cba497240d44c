/*
 * Fills in the look of the slot: dress() sets the symbols, the standing wild, the colours, the
 * ranks, the background, the frame and the pattern, and takes the cheering figures and win scenery
 * from their own functions. Animated drawings are handed over as functions of figure and phase.
 * onStone wraps such a function in another one, which is how the standing wild and both tall wilds
 * of the free games get the same stone.
 */
#include "media/parts/Cloth.h"
#include "media/parts/Motion.h"
#include "media/parts/Ranks.h"
#include "media/slots/Machine.h"
#include "media/slots/TallWild.h"
#include "media/slots/games/slot_rasventh/Symbols.h"

namespace art::slot_rasventh {

// Adds a mossy stone among bamboo, on which the teacher stands.
static SymbolArt onStone(const SymbolArt& teacher) {
    // Captures the teacher by value, because the returned function outlives this call and a
    // reference could dangle.
    return [teacher](Figure& figure, double phase) {
        bambooLeaves(figure, {14, 352}, -2.1 + .1 * swing(phase), 52);
        bambooLeaves(figure, {136, 350}, -1 + .1 * swing(phase), 52);
        figure.add(matter::stone, blob("2,404 | 4,364 20,347 62,342 86,322 104,311 140,311 149,328 148,404 |"), down(311, 404, {0xa8b898, 0x5c7058, 0x28382c}),
                   painted(blob("4,364 20,347 62,342 86,322 104,311 140,311 149,328 124,326 100,336 76,358 36,358"), {0x78b838, .8}));
        // The teacher comes last and so stands in front of the stone, which in turn hides the
        // lower ends of the leaves.
        teacher(figure, phase);
    };
}

void dress(SlotLook& look) {
    setCheeringFigures(look);
    look.winScenery = winScenery();
    look.base = 0x2c4414;
    look.symbols = {{"S1", bronzeGong}, {"W1", upperThird(tessalinStriking, metal::gold, 0x141420)}, {"A", oldMaster}, {"B", strawDummy},
                    {"C", woodenSword}, {"D", bambooHat}, {"E", teaBowl}};
    look.standingWild = standing(onStone(tessalinStriking), metal::gold, 0x141420);
    look.reels = 0x2c2a52;
    look.ranks = letters::bamboo();
    look.scene = scene;
    look.frame.enamel = {0xb0d850, 0x68a028, 0x386818};
    look.frame.repeat = 44;
    look.frame.relief = [](double, int) { return together({plate(0, -8, 3, 16, 1.5), plate(4, -8, 3, 16, 1.5)}); };
    look.frame.corner = [](Figure& figure, Point at, Point) { bow(figure, at, 22, 0xe83028); };
    // Three leaves fan out from one point; the third is shorter and narrower.
    look.pattern = [](Point at, double size) { return together({leaf(at, polar(at, .4, size), size * .12),
        leaf(at, polar(at, 1.1, size), size * .12), leaf(at, polar(at, 1.9, size * .8), size * .1)}); };
    look.more = [](Gallery& gallery, const SlotGame& game) {
        addTallWild(gallery, game.look, "freeGameTessalin_", standing(onStone(tessalinStriking), metal::gold, 0x141420));
        addTallWild(gallery, game.look, "freeGameTessalin1_", standing(onStone(tessalinOnGuard), metal::gold, 0x141420));
    };
}

}  // namespace art::slot_rasventh
