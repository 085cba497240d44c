/*
 * Sets up the look of one slot by filling a SlotLook with colours, drawing functions and small
 * lambdas. The drawings for symbols, scenes and winners are handed over as functions and not
 * called here, while winScenery() is called at once and its result stored. dressStage then adds
 * the bonus parts to the same object.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_bervasque/Symbols.h"

namespace art::slot_bervasque {

static void floatingLeaves(Figure& figure, const Foot& foot) {
    // near and far mirror each other between the two edges, and odd ranks swap the sides. With
    // left 0, right 100 and rank 1, near is 86 and far is 14. The lotus sits on the pad at near.
    const double near = foot.rank % 2 ? foot.right - 14 : foot.left + 14, far = foot.left + foot.right - near;
    lilyPad(figure, {far, foot.y - 1}, 18, .42, foot.rank);
    lilyPad(figure, {near, foot.y - 1}, 25, .42, foot.rank + 2);
    lotus(figure, {near, foot.y - 1}, 23, lotusPink, .55 + .45 * pulse(foot.phase, 2));
}

void dress(SlotLook& look) {
    look.base = 0x0c4c4c;
    look.reels = 0x2a64b8;  // the pond beneath an evening sky
    look.symbols = {{"S1", whiteLotus}, {"W1", pinkLotus}, {"A", redCarp}, {"B", egret}, {"C", dragonfly}, {"D", candleBoat}, {"E", padUmbrella}};
    look.reelMaterial = reelMaterial::water;
    look.ranks = letters::blown();
    look.ranks.foot = floatingLeaves;
    look.winner = cheering(leapingCarp, 0x101838);
    look.companion = cheering(proudEgret, 0x101838);
    look.scene = scene;
    look.winScenery = winScenery();
    dressStage(look);
    look.frame.enamel = {0x28a898, 0x126e66, 0x0a4848};
    look.frame.repeat = 20;
    look.frame.relief = [](double length, int) {
        const Point foot{length / 2, 6};
        return together({leaf(foot, foot + dial(0, 13), 2.6), leaf(foot, foot + dial(.9, 11), 2.2), leaf(foot, foot + dial(-.9, 11), 2.2)});
    };
    look.frame.corner = [](Figure& figure, Point place, Point) { lilyPad(figure, place, 17, .9); };
    // The two rings are squeezed to .45 of their height about the centre, so they look like
    // ripples seen at a slant.
    look.pattern = [](Point centre, double size) { return scaled(together({ring(centre, size, size * .9),
        ring(centre, size * .55, size * .45)}), centre, 1, .45); };
    look.lineBox = [](Point middle, double, double h) { return oval(middle, h * .95, h * .54); };
}

}  // namespace art::slot_bervasque
