/*
 * Fills in the look of this slot: its symbols, ranks, frame, pattern, scenery and cheering
 * figures. Most entries are functions or drawings handed over to be used by the machine, so dress
 * itself paints nothing.
 */
#include "media/parts/Motion.h"
#include "media/parts/Ranks.h"
#include "media/slots/Machine.h"
#include "media/slots/TallWild.h"
#include "media/slots/games/slot_nellovar/Symbols.h"

namespace art::slot_nellovar {

void dress(SlotLook& look) {
    setCheeringFigures(look);
    look.winScenery = winScenery();
    look.base = 0x1c4c74;
    // W1 shows the windmill with the same metal and colour as standingWild below; change them
    // together, or the two wilds no longer match.
    look.symbols = {{"S1", weathercock}, {"W1", upperThird(windmill, metal::silver, 0x201008)}, {"A", tractor}, {"B", redBarn},
                    {"C", maizeCob}, {"D", dairyCow}, {"E", hayBale}};
    look.standingWild = standing(windmill, metal::silver, 0x201008, 0);
    look.reels = 0x8c382c;
    look.reelMaterial = reelMaterial::planks;
    look.ranks = letters::carved(0xc8b48c);
    look.ranks.foot = [](Figure& figure, const Foot& foot) {
        // The ears cross under the rank: the one with side 1 starts at x 63 and points right at
        // about -.27, the other starts at 87 and points left.
        for (const double side : {-1., 1.}) wheatEar(figure, {75 - side * 12, foot.y + 6}, -pi / 2 + side * (1.3 + .12 * swing(foot.phase)), 56);
    };
    look.scene = scene;
    look.frame.enamel = {0xd83828, 0xa82018, 0x701010};
    look.frame.repeat = 26;
    // Two wires cross within each length and stop 2 units short of both ends, which leaves a gap
    // between neighbouring crosses.
    look.frame.relief = [](double length, int) { return together({wire({{2, -6}, {length - 2, 6}}, 2.6), wire({{2, 6}, {length - 2, -6}}, 2.6)}); };
    look.frame.corner = [](Figure& figure, Point at, Point) {
        figure.add(matter::petal, star(at, 14, 24, 13), 0xffd020);
        figure.add(matter::fur, disc(at, 11), 0x603010);
    };
    look.pattern = [](Point at, double size) { return together({leaf(at, at + dial(0, size * .7), size * .13),
        leaf(at, at + dial(.8, size * .6), size * .13), leaf(at, at + dial(-.8, size * .6), size * .13)}); };
    look.more = [](Gallery& gallery, const SlotGame&) {
        addWalkingWind(gallery, "twister_", 8, hayTwister);
    };
}

}  // namespace art::slot_nellovar
