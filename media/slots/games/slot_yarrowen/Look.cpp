#include "media/parts/Eyes.h"
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_yarrowen/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_yarrowen {

// He keeps dry, and sits up when his umbrella folds.
static void frog(Figure& figure, Colour skin, double awake) {
    const Paint coat = around({54, 84}, 50, {{0, mix(skin, 0xf8ffb0, .6)}, {.5, skin}, {1, skin * .45}});
    for (const double side : {-1., 1.}) figure.add(matter::wax, oval({62 + side * 24, 108}, 14, 8, side * .3), coat);
    figure.add(matter::wax, oval({62, 100}, 25, 17), coat, painted(oval({62, 107}, 16, 11), {0xfff8d0, .9}));
    figure.add(matter::wax, together({oval({62, 84}, 25, 15), disc({48, 73}, 9.4), disc({76, 73}, 9.4)}), coat);
    for (const double side : {-1., 1.})
        roundEye(figure, {.centre = {62 + side * 14, 73}, .radius = 6.6, .bright = 0xffe860, .dark = 0xc87810, .lid = skin, .pupil = .5, .closed = 1 - awake});
    figure.mark(drawn(curve("44,86 62,93 80,86"), skin * .3, 2.4));
}

// An umbrella over a stepping stone, and who sits there.
static CoverArt onStone(Colour paper) {
    const auto draw = [paper](Figure& figure, double open, double lean) {
        figure.mark(oval({72, 126}, 62, 7), {0xd8f4f0, .35});  // the water around it
        figure.add(matter::stone, blob("18,114 | 20,124 44,131 72,132 100,131 124,124 126,114 |"), down(112, 132, {0x788884, 0x2c3c40}));
        figure.add(matter::stone, oval({72, 114}, 54, 12), down(102, 126, {0xd0dcd4, 0x8c9c98}), all({
            painted(oval({40, 118}, 26, 7), {0x78a848, .55}), painted(oval({112, 110}, 20, 5), {0x78a848, .45}),
            drawn(curve("62,104 70,112 64,118 76,126"), {0x3c4c50, .5}, 1.4)}));
        constexpr double small = .84;
        figure.view({50 - 50 / small, 120 - 120 / small}, 150 / small);
        frog(figure, mix(0x58c030, paper, .16), open < 1 ? 1 : .55);
        figure.view();
        sideUmbrella(figure, paper, open, lean);
        figure.add(matter::wax, oval({76, 98}, 6, 4.4, -.4), 0x78d040);  // his hand on the handle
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
