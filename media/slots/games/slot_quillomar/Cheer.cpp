#include "media/parts/Cheering.h"
#include "media/parts/Motion.h"
#include "media/parts/Quillomar.h"
#include "media/parts/Scales.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_quillomar/Palette.h"
#include "media/slots/games/slot_quillomar/Symbols.h"

namespace art::slot_quillomar {

static void splash(Figure& figure, Point foot) {
    for (int i = 0; i < 13; i++) {
        const double way = -1.3 + i * .217, far = 64 + 42 * std::abs(std::sin(i * 2.1));
        const Point tip = foot + dial(way, far);
        figure.add(matter::glass, together({strand({foot, foot + dial(way * .8, far * .6), tip}, 22, 7), disc(tip, 8 - i % 3)}),
                   along(foot, tip, {0x1c7ac0, 0x60e0f0, 0xffffff}));
    }
}

// Out of the water, wings high: her pale belly laughs.
static void leapingManta(Figure& figure) {
    splash(figure, {88, 306});
    figure.add(matter::hide, strand("88,256 96,300 70,336", 12, 4), 0x1c3a9c);
    const Shape body = blob("58,84 | 88,94 118,84 | 138,110 150,104 176,62 | 184,118 166,172 128,222 88,272 48,222 12,172 -4,118 | 2,52 | 26,104 38,110");
    figure.add(matter::hide, body, along({0, 60}, {180, 220}, {0x5ab8f8, 0x2450b8, 0x101c60}), [](cairo_t* c) {
        painted(blob("60,92 88,100 116,92 136,122 140,160 120,206 88,252 56,206 36,160 40,122"), down(90, 252, {0xffffff, 0xdcf4ff, 0x88b8f0}))(c);
        for (const double side : {-1., 1.})
            for (int i = 0; i < 4; i++) drawn(curve({{88 + side * 14, 190. + i * 11}, {88 + side * (38 - i * 5), 184. + i * 11}}), {0x3068b8, .6}, 3.4)(c);
    });
    for (const double side : {-1., 1.}) {
        figure.add(matter::hide, strand({{88 + side * 32, 100}, {88 + side * 40, 72}, {88 + side * 28, 48}}, 22, 9),
                   along({50, 0}, {130, 0}, {0x5ab8f8, 0x1c3a9c}));
        livelyEye(figure, {88 + side * 30, 124}, 15, 0x18a8a0, 0x3868d0, {.2, 0}, .06);
        figure.smudge(oval({88 + side * 44, 150}, 11, 7), {0xff7898, .6}, 3);
    }
    laughingMouth(figure, {88, 150}, 30, .85);
    for (const Point at : Line("12,96 22,132 168,100 156,142 40,186 138,186 12,72 174,82")) glowingStar(figure, at, 6);
    for (const Point at : Line("14,220 166,226 150,34")) drop(figure, at, 16, 0x90e8ff);
}

static void grinningFish(Figure& figure) {
    splash(figure, {84, 310});
    pasted(figure, {150, 134}, {88, 140}, -1.34, [](Figure& fish) { lanternFish(fish, 0); });
    for (const Point at : Line("24,250 160,240 20,90")) bubble(figure, at, 9);
}

void cheer(SlotLook& look) {
    look.winner = cheering(leapingManta, 0x04082a);
    look.companion = mirrored(cheering(grinningFish, 0x12042e), 150);
}

}  // namespace art::slot_quillomar
