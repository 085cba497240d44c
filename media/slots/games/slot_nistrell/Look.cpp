#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_nistrell/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_nistrell {

static void pipedIcing(Figure& figure, const Foot& foot) {
    const double width = foot.right - foot.left - 8;
    figure.add(matter::wax, icing({foot.left + 4, foot.y - 9}, width, 15 + 3 * pulse(foot.phase, 2)), foot.rank % 2 ? 0xffc0d8 : 0xfffaf0);
    constexpr std::uint32_t sprinkles[] = {0xf02848, 0x28a8f8, 0xffb818, 0x38c858};
    int number = foot.rank;
    for (double x = 6; x < width - 3; x += 9, number++)
        figure.mark(oval({foot.left + 4 + x, foot.y - 5 + number % 2 * 1.5}, 2.8, 1.2, number), sprinkles[number % 4]);
}

void dress(SlotLook& look) {
    look.symbols = {{"S1", cocoaBean}, {"W1", towerCake},    {"A", creamSwan}, {"B", gingerbreadHouse},
                    {"C", macaroons},  {"D", cherryPraline}, {"E", candyCane}};
    look.ranks = pipedIcing;
    look.scene = scene;
    look.frame = {.metal = &metal::gold,
                  .enamel = {0xffc0d8, 0xff78a8, 0xd04880},
                  .glow = 0xff9ab8,
                  .repeat = 22,
                  .relief = [](double length, int) { return disc({length / 2, 0}, 2.6); },
                  .inlay = [](Figure& figure, Point place, int index) { bead(figure, place, 6, index % 2 ? 0xfffaf0 : 0x7c3818); },
                  .corner = [](Figure& figure, Point place, Point) { peppermint(figure, place, 18); },
                  .crest = [](Figure& figure, Point centre) { peppermint(figure, centre, 22); }};
    look.pattern = [](Point centre, double size) { return heart(centre, size * .6); };
}

}  // namespace art::slot_nistrell
