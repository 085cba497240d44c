/*
 * Fills in the look of the slot with colours, frame ornaments and drawing functions, which are
 * stored here for later use. Symbol codes are paired with functions that take a figure and a
 * phase, some of them wrapped first, as with standing() and cheering(). The lambdas capture
 * nothing, so they stay valid after dress() has returned.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Ranks.h"
#include "media/slots/games/slot_kolvenna/Symbols.h"
#include "media/slots/TallWild.h"

namespace art::slot_kolvenna {

// One of the nesting dolls, alone in a cell.
static void singleDoll(Figure& figure, double phase) {
    nestingDoll(figure, {75, 154}, 1.5, 0xe82030, 0x28c0d8, -.08 * swing(phase, 2), 0, DollKind::aunt);
}

void dress(SlotLook& look) {
    look.base = 0x680c20;
    look.symbols = {{"S1", samovar}, {"W1", upperThird(singleDoll, metal::gold, 0x240810)}, {"A", sleigh}, {"B", firebird}, {"C", feltBoots},
                    {"D", honeyCake}, {"E", threeStringedLute}};
    look.standingWild = standing(dollTower, metal::gold, 0x240810);
    look.reels = 0x1c7c5c;
    look.reelMaterial = reelMaterial::silk;
    look.ranks = letters::lacquered(0x1c0c10);
    look.ranks.foot = [](Figure& figure, const Foot& foot) {
        // The bunches sit 16 inside the two ends of the foot. The one left of x = 75 leans by .3
        // and the other by -.3, so they mirror each other, while the swing turns both the same
        // way.
        for (const double x : {foot.left + 16, foot.right - 16})
            paintedBerries(figure, {x, foot.y - 2}, 8.5, pi + (x < 75 ? .3 : -.3) + .3 * swing(foot.phase));
    };
    look.winner = cheering(motherCheers, 0x240810);
    look.companion = cheering(bearCheers, 0x240810);
    look.winScenery = winScenery();
    look.scene = scene;
    look.frame.enamel = {0x302028, 0x180c14, 0x0c0408};
    look.frame.repeat = 30;
    look.frame.relief = [](double length, int index) { return leaf({5, index % 2 ? 4. : -4.}, {length - 5, index % 2 ? -4. : 4.}, 4, 3); };
    look.frame.inlay = [](Figure& figure, Point at, int) { bead(figure, at, 4.4, 0xf02030); };
    look.frame.corner = [](Figure& figure, Point at, Point) { paintedBerries(figure, at, 11, pi); };
    look.pattern = [](Point centre, double size) { return together({star(centre, 6, size * .6, size * .1),
        star(centre, 6, size * .34, size * .16, pi / 6)}); };
    look.lineBox = [](Point middle, double w, double h) { return plate(middle.x - w / 2, middle.y - h / 2, w, h, h / 2); };
}

}  // namespace art::slot_kolvenna
