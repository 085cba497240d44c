#include "media/parts/Motion.h"
#include "media/sculpt/Sculpture.h"
#include "media/slots/games/slot_quillomar/Palette.h"
#include "media/slots/games/slot_quillomar/Symbols.h"

namespace art::slot_quillomar {

void jellyfish(Figure& figure, double phase) {
    constexpr Colour pink = 0xff3ca8, rose = 0xff98dc, magenta = 0xb818a0;
    constexpr Finish jelly{.gloss = 1, .focus = 40, .fuzz = .6, .flesh = .6, .glow = .12};
    const double wave = swing(phase, 2), squeeze = pulse(phase, 3), half = 57 - 5 * squeeze, high = 44 + 4 * squeeze;
    Sculpture fish;
    fish.lamp.rim = seaGreen;
    for (int i = 0; i < 9; i++) {  // threads from the bell's edge, with frilled arms between them
        const double x = (i - 4) * 12.4, long_ = i % 2 ? 74 : 60;
        const bool arm = i >= 3 && i <= 5;
        std::vector<Mass::Bead> beads;
        for (int k = 0; k <= 5; k++) beads.push_back({{75 + x * (1 - .04 * k) + (5 + 2 * wave) * std::sin(k * 1.5 + i * 1.1) * k / 5.,
                                                       52 + k * long_ / 5, arm ? 14. : (i % 2) * 10. - 4},
                                                      arm ? (k % 2 ? 8.5 : 5.5) * (1 - k * .14) : 3.4 - k * .45});
        fish.mass(jelly).chain(beads, arm ? rose : i % 2 ? pink : Colour(0xc060ff));
    }
    Mass& bell = fish.mass(jelly, 7).on(Joint({75, 52, 0}, {.nod = .12}));
    bell.turnery(blob({{0, -high, corner}, {half * .6, -high * .84}, {half, -high * .2}, {half * .98, 8}, {half * .7, 4}, {0, 0, corner}}), {}, pink);
    for (int i = 0; i < 12; i++) {  // its frill
        const double a = i * fullTurn / 12;
        bell.ball({std::sin(a) * half * .93, 7, std::cos(a) * half * .93}, {9, 7, 9}, rose);
    }
    bell.pattern([=](Vec at, Colour before) {
        const double angle = std::atan2(at.x, at.z), rib = std::pow(std::abs(std::sin(angle * 6)), 8.);
        return mix(before, magenta, (1 - rib) * (.1 + .8 * smooth(0, .9, -at.y / 44)));
    });
    for (const double a : {-.62, -.2, .2, .62}) bell.dye({a * 52, -26 + std::abs(a) * 14, 40}, {9.5, 9.5, 40}, 0xffe070, .5);
    fish.put(figure);
    figure.outline({0x30082a, .95}, 1.1);
    figure.halo({75, 48}, 70, {{0, {0xff8ad8, .7}}, {.6, {0xff6ac8, .25}}, {1, {0xff6ac8, 0}}});
}

}  // namespace art::slot_quillomar
