#include "media/parts/Motion.h"
#include "media/parts/Ranks.h"
#include "media/slots/Machine.h"
#include "media/slots/TallWild.h"
#include "media/slots/games/slot_farvessa/Symbols.h"

namespace art::slot_farvessa {

static void handWrap(Figure& figure, const Foot& foot) {
    for (const double rise : {5., -6.}) {
        const Line wrap{{foot.left + 2, foot.y - 4 + rise}, {75, foot.y - 2}, {foot.right - 2, foot.y - 4 - rise}};
        figure.add(matter::cloth, strand(wrap, 9, 9), 0xfffaf0, drawn(curve(wrap), 0xe82028, 1.4));
    }
    figure.add(matter::cloth, strand({{foot.right - 5, foot.y - 2}, {foot.right + 6, foot.y + 2},
                                      {foot.right + 9 + 3 * swing(foot.phase), foot.y + 12}}, 8, 6), 0xf0e8d8);
}

void dress(SlotLook& look) {
    look.base = 0x0c5460;
    look.symbols = {{"S1", roaringTiger}, {"W1", upperThird(boxerUpClose, metal::gold, 0x200c08)}, {"A", championsBelt}, {"B", redGlove},
                    {"C", ringBell}, {"D", skippingRope}, {"E", waterBottle}};
    look.standingWild = standing(boxerOnGuard, metal::gold, 0x200c08);
    look.ranks = handWrap;
    look.scene = scene;
    look.frame.enamel = {0xffb838, 0xf08010, 0xb85008};
    look.frame.repeat = 15;
    look.frame.metal = &metal::gold;
    look.frame.relief = [](double length, int index) { return leaf({length * .3, index % 2 ? -8. : 8.}, {length * .7, index % 2 ? 6. : -6.}, 3); };
    look.frame.corner = [](Figure& figure, Point at, Point inward) { boxingGlove(figure, at, .3, inward.x * .6, 0xe82028); };
    look.pattern = [](Point centre, double size) { return star(centre, 5, size * .55, size * .24); };
    look.more = [](Gallery& gallery, const SlotGame& game) { addTallWild(gallery, game.look, "boxingFree_", standing(boxerPunching, metal::gold, 0x200c08)); };
}

}  // namespace art::slot_farvessa
