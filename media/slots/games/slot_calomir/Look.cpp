#include "media/parts/Motion.h"
#include "media/slots/games/slot_calomir/Symbols.h"

namespace art::slot_calomir {

static void clouds(Figure& figure, const Foot& foot) {
    for (const double side : {-1., 1.}) {
        const double size = (foot.rank % 2 ? side : -side) > 0 ? 21 : 15;
        const Point at{(side < 0 ? foot.left + 12 : foot.right - 12) + side * 3 * pulse(foot.phase, 2), foot.y - 5};
        figure.add(matter::pearl, cloudScroll(at, size), down(at.y - 12, at.y + 10, {0xffffff, 0xffc890}),
                   drawn(moved(scaled(curve("-.3,.2 -.26,-.24 .14,-.3 .24,.02 0,.06"), {0, 0}, size, size), at), 0xe06828, 1.5));
    }
}

void dress(SlotLook& look) {
    look.base = 0x083428;  // darker than the tile's, or the jade drowns in it
    look.symbols = {{"S1", moonPearl}, {"W1", redBat}};
    for (const char* code : {"A", "B", "C", "D"}) look.symbols.push_back({code, treasure(code, inJade)});
    look.symbols.push_back({"E", batCoin});
    look.ranks = clouds;
    look.scene = scene;
    look.bonusScene = treasury;
    look.frame.enamel = {0xe83028, 0xb01018, 0x780810};
    look.frame.repeat = 26;
    look.frame.relief = [](double length, int) { return cloudScroll({length / 2, 0}, 11); };
    look.frame.corner = [](Figure& figure, Point place, Point) { batMedal(figure, place, 17); };
    look.frame.crest = [](Figure& figure, Point centre) { figure.add(matter::cast(metal::gold), cloudScroll(centre, 60)); };
    look.pattern = [](Point centre, double size) { return batShape(centre, size); };
}

}  // namespace art::slot_calomir
