#include "media/parts/Carps.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_quillomar/Palette.h"
#include "media/slots/games/slot_quillomar/Symbols.h"

namespace art::slot_quillomar {

static constexpr Colour violet = 0x9040f0, plum = 0x5018b0, oil = 0xffd040, finHue = 0xff58d0;

// A grin from one side to the other, with teeth that don't quite meet.
static void jaws(Sculpture& fish, Mass& body, const Joint& face, double open) {
    const double drop = 6 * open;
    const auto lip = [&](double x, double y) { return body.on(face).front({x, y}) - Vec{0, 0, 5}; };
    std::vector<std::pair<Vec, Vec>> teeth;
    for (int i = -3; i <= 3; i++) {
        const double x = i * 8.4, y = 9 - std::abs(i) * 1.3;
        teeth.push_back({lip(x, y), {0, i % 2 ? 9. : 12., 2}});
        if (i < 3) teeth.push_back({lip(x + 4.2, 27 + drop - std::abs(i + .5) * 2.4), {0, i % 2 ? -10. : -7., 2}});
    }
    body.blend(1.5).hollow(blob({{-33, 3, corner}, {-16, 9}, {0, 10}, {16, 9}, {33, 3, corner}, {25, 19 + drop}, {0, 27 + drop}, {-25, 19 + drop}}),
                           80, 14, 0x50083c);
    for (const auto& [root, way] : teeth) fish.mass({.gloss = .6, .focus = 50, .glow = .35}, 0).on(face).limb(root, 3.7, root + way, .6, 0xfffbe8);
}

void lanternFish(Figure& figure, double phase) {
    const double wag = swing(phase, 3), flare = pulse(phase, 2), sway = 3 * swing(phase, 2);
    Sculpture fish;
    fish.lamp.rim = seaGreen;
    fin(fish, {{112, 80, -10}, 1.5 + .12 * wag, 36, 6.5, 6, 1.8, finHue});
    fin(fish, {{84, 46, -8}, .5 + .08 * wag, 33, 6, 5, 1.2, finHue});
    fin(fish, {{84, 112, -8}, 2.6, 24, 5, 4, 1, finHue});
    Mass& body = fish.mass({.gloss = .5, .focus = 20, .fuzz = .3, .flesh = .3, .relief = .5, .width = 5, .length = 5}, 12);
    body.ball({66, 80, 0}, {46, 42, 38}, violet).limb({92, 80, -6}, 24, {116, 80, -12}, 10, violet).dye({66, 124, 0}, {52, 24, 60}, 0xffa0f0, .8)
        .dye({74, 38, -4}, {46, 22, 40}, plum, .8);
    const Joint face({62, 78, 0}, {.turn = -.34, .nod = .02, .tilt = .04});
    jaws(fish, body, face, flare);
    eyes(fish, body, face, {.at = {17, -14, 28}, .radius = 14.5, .iris = oil, .lid = 0xb070ff, .gaze = {.1, .05},
                            .open = .86 - 1.2 * moment(phase, .6, .2), .lower = .8, .stern = .2, .wide = 1.04, .size = .74});
    fin(fish, {{96, 88, 26}, 1.9 + .3 * wag, 25, 5, 5, 1.2, finHue});
    // The rod carries a real ship's lantern.
    const Vec hook{20 + sway, 16, 24};
    fish.mass(finish::hide).chain({{{64, 42, 22}, 4}, {{58, 16, 24}, 3}, {{38, 5, 24}, 2.4}, {hook, 1.8}}, violet);
    const Vec light = hook + Vec{-sway * .6, 17, 0};
    fish.mass({.gloss = 1, .focus = 60, .glow = .8}, 1).ball(light, {7.4, 10, 7.4}, mix(oil, white, .3 + .4 * flare));
    Mass& brass = fish.mass(finish::metal, 1);
    brass.limb(light - Vec{0, 14, 0}, 3, light - Vec{0, 10, 0}, 8.5, 0xb87820).limb(light + Vec{0, 11, 0}, 8, light + Vec{0, 12, 0}, 7, 0xb87820);
    for (const double side : {-1., 1.}) brass.limb(light + Vec{side * 8, -9, 2}, 1.2, light + Vec{side * 8, 11, 2}, 1.2, 0xb87820);
    fish.put(figure);
    const Point at{light.x, light.y};
    figure.shine(at, 22 + 10 * flare, alpha(oil, .5 + .4 * flare));
    figure.outline({0x12042e, .95}, 1.1);
    figure.halo(at, 30, {{0, alpha(oil, .9)}, {.5, alpha(oil, .3)}, {1, alpha(oil, 0)}});
}

}  // namespace art::slot_quillomar
