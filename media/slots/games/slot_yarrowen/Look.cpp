#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_yarrowen/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_yarrowen {

// An umbrella stands on a stepping stone, and folds when it is picked.
static CoverArt onStone(Colour paper) {
    const auto draw = [paper](Figure& figure, double open, double lean) {
        figure.add(matter::stone, oval({72, 118}, 54, 14), down(104, 132, {0xb8c4c0, 0x4c5c60}));
        sideUmbrella(figure, paper, open, lean);
        figure.outline({0x101c20, .95});
    };
    return {[=](Figure& figure, double phase) { draw(figure, 1, .16 + .05 * swing(phase)); },
            [=](Figure& figure, double t) { draw(figure, 1 - .8 * smooth(0, 1, t), .16 + .3 * t); }};
}

void dress(SlotLook& look) {
    look.symbols = {{"S1", stoneLantern}, {"W1", heron}, {"B1", waterSpout}, {"A", carp}, {"B", paperDoor}, {"C", iris},
                    {"D", dwarfPine}, {"E", foldingFan}, {"F", sandals}, {"G", teaCup}, {"H", umbrella}};
    look.scene = scene;
    look.bonusScene = [](cairo_t* c) { scene(c, false); };
    look.covers = {onStone(0xe82c28), onStone(0x7c48e0), onStone(0xf8a818)};
    look.frame = {.metal = &metal::seaSilver,
                  .enamel = {0x4c9c68, 0x246048, 0x103428},
                  .glow = 0xa8ecd8,
                  .repeat = 22,
                  .relief = [](double length, int) { return moved(waveScroll(length, 10), {0, 5}); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place, Point) { umbrellaTop(figure, place, 21, 0xe82c28); },
                  .crest = [](Figure& figure, Point centre) { umbrellaTop(figure, centre, 22, 0xe82c28); }};
    look.pattern = [](Point centre, double size) { return together({ring(centre, size * .8, size * .72), ring(centre, size * .42, size * .34)}); };
    look.lineBox = [](Point middle, double w, double h) { return oval(middle, w / 2, h / 2); };
}

}  // namespace art::slot_yarrowen
