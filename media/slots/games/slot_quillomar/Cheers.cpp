/*
 * Fills the winner and companion of a look with two animals that burst out of the water. The manta
 * is drawn here from scratch, while the fish is the game's own symbol, turned upwards and held at
 * phase 0. In both, the spray comes first and the loose drops or bubbles last.
 */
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
        const double angle = -1.3 + i * .217, far = 64 + 42 * std::abs(std::sin(i * 2.1));
        const Point tip = foot + dial(angle, far);
        // Blade 6 points almost straight up, at .002 radians, and there the bend changes sign, so
        // the two halves of the spray mirror each other.
        figure.add(matter::glass, leaf(foot + dial(angle, 8), tip, 12, i < 6 ? -6 : 6), along(foot, tip, {0x1c7ac0, 0x60e0f0, 0xffffff}));
        if (i % 2) figure.add(matter::glass, disc(tip + dial(angle, 13), 5), 0xc8f8ff);
    }
}

// The manta leaps out of the water with raised wings. Her breast shows the same stars as her back.
static void leapingManta(Figure& figure) {
    splash(figure, {88, 306});
    // The tail starts at y 256, inside the body, which ends at 272 and hides the root.
    figure.add(matter::hide, strand("88,256 96,300 70,336", 12, 4), 0x1c3a9c);
    const Shape body = blob("58,84 | 88,94 118,84 | 138,110 150,104 176,62 | 184,118 166,172 128,222 88,272 48,222 12,172 -4,118 | 2,52 | 26,104 38,110");
    figure.add(matter::hide, body, along({0, 60}, {180, 240}, {0x68c0ff, 0x2858c8, 0x101c60}), [](cairo_t* c) {
        dab({88, 120}, 62, 40, {0x78c8ff, .5})(c);
        for (const double side : {-1., 1.}) {
            dab({88 + side * 82, 84}, 26, 44, {0x54e8f8, .6})(c);
            // The marks lie on both sides of the middle at x 88. Each is 11 lower and 6 shorter
            // than the one before: 20, 14 and 8 wide.
            for (int i = 0; i < 3; i++) drawn(curve({{88 + side * 16, 214. + i * 11}, {88 + side * (36 - i * 6), 208. + i * 11}}), {0x0c1c60, .6}, 3.4)(c);
        }
    });
    const Line stars("2,84 14,124 34,166 62,188 88,202 114,188 142,166 162,124 172,88 88,238");
    // The order of the stars matters: the first nine form the chain from wing to wing, and the
    // last hangs by its own line from star 4, the lowest of the chain.
    figure.shine(drawn(together({curve(Line(stars.begin(), stars.end() - 1)), curve({stars[4], stars.back()})}), alpha(seaGreen, .7), 2));
    for (const Point at : stars) glowingStar(figure, at, 5.4);
    for (const double side : {-1., 1.}) {
        figure.add(matter::hide, strand({{88 + side * 32, 100}, {88 + side * 40, 72}, {88 + side * 28, 48}}, 22, 9), along({50, 0}, {130, 0}, {0x5ab8f8, 0x1c3a9c}));
        livelyEye(figure, {88 + side * 31, 122}, 16, 0xffa81c, 0x3868d0, {.2, 0}, .1);
    }
    laughingMouth(figure, {88, 146}, 34, .8);
    for (const Point at : Line("14,220 166,226 150,34")) drop(figure, at, 16, 0x90e8ff);
}

static void grinningFish(Figure& figure) {
    splash(figure, {84, 310});
    pasted(figure, {150, 134}, {88, 140}, -1.34, [](Figure& fish) { lanternFish(fish, 0); });
    for (const Point at : Line("24,250 160,240 20,90")) bubble(figure, at, 9);
}

void setCheeringFigures(SlotLook& look) {
    look.winner = cheering(leapingManta, 0x04082a);
    look.companion = mirrored(cheering(grinningFish, 0x12042e), 150);
}

}  // namespace art::slot_quillomar
