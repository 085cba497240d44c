#include "media/parts/Maple.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_quenmarel/Symbols.h"

namespace art::slot_quenmarel {

static void rails(Figure& figure, const Foot& foot) {
    for (int i = 0; i < 5; i++) {
        const double x = lerp(foot.left + 6, foot.right - 6, i / 4.), lean = (i - 2) * 1.5;
        figure.add(matter::wood, wire({{x - lean, foot.y - 11}, {x + lean, foot.y + 6 + swing(foot.phase, 2)}}, 6), 0xa86830);
    }
    for (double y : {-7., 2.}) figure.add(matter::cast(metal::silver), wire({{foot.left, foot.y + y}, {foot.right, foot.y + y}}, 3.6));
}

void dress(SlotLook& look) {
    cheer(look);
    look.triumph = triumph();
    look.base = 0x5a1812;
    look.symbols = {{"S1", signalLamp}, {"W1", wildEngine}, {"A", stationmistress}, {"B", stationClock}, {"C", suitcase}, {"D", teaTrolley},
                    {"E", ticketPunch}};
    look.reels = 0x144a34;
    look.ranks = letters::enamelled(metal::brass);
    look.ranks.foot = rails;
    look.scene = scene;
    look.frame.enamel = {0x20a880, 0x0c6850, 0x08402c};
    look.frame.repeat = 14;
    look.frame.relief = [](double length, int) { return plate(length / 2 - 2.4, -7, 4.8, 14, 1); };
    look.frame.corner = [](Figure& figure, Point place, Point inward) { figure.add(matter::leaf, mapleLeaf(place, 25, inward.x > 0 ? -.7 : .7), 0xff7020); };
    look.pattern = [](Point centre, double size) { return mapleLeaf(centre, size * .6, .4); };
    look.lineBox = [](Point middle, double w, double h) { return plate(middle.x - w / 2, middle.y - h / 2, w, h, 3); };
}

}  // namespace art::slot_quenmarel
