#include "media/slots/games/slot_zorvandel/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_zorvandel {

static void chequeredRibbon(Figure& figure, const Foot& foot) {
    const Area band{foot.left, foot.y - 5, foot.right - foot.left, 14};
    figure.add(matter::lacquer(1.5), plate(band, 2), white, chequers(band, 7));
}

void dress(SlotLook& look) {
    look.symbols = {{"S1", greenFlag}, {"W1", goldenCup}, {"A", bathtubCart}, {"B", barrelCart}, {"C", helmet}, {"D", pramWheel}, {"E", spanner}};
    look.ranks = chequeredRibbon;
    look.scene = scene;
    look.bonusScene = pits;
    look.frame = {.metal = &metal::chrome,
                  .enamel = {0x38384c, 0x20202c, 0x101018},
                  .glow = 0xffd890,
                  .repeat = 14,
                  .relief = [](double length, int) { return together({plate(0, -7, length / 2, 7), plate(length / 2, 0, length / 2, 7)}); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place, Point) { spokedWheel(figure, place, 21, 0); },
                  .crest = [](Figure& figure, Point centre) { spokedWheel(figure, centre, 18, 0); }};
    look.pattern = [](Point centre, double size) { return together({plate(centre.x - size / 2, centre.y - size / 2, size / 2, size / 2),
        plate(centre.x, centre.y, size / 2, size / 2)}); };
    look.more = [](Gallery& gallery, const SlotGame&) {
        gallery.add("btn_toolbox", [](cairo_t* c, const Wanted&) { toolBox(c, false); });
        gallery.add("toolbox_opened", [](cairo_t* c, const Wanted&) { toolBox(c, true); });
    };
}

}  // namespace art::slot_zorvandel
