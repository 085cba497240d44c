#include "media/parts/Eyeballs.h"
#include "media/parts/Motion.h"
#include "media/parts/SpiralShell.h"
#include "media/slots/games/slot_quillomar/Palette.h"
#include "media/slots/games/slot_quillomar/Symbols.h"

namespace art::slot_quillomar {

static constexpr Colour ivory = 0xfff2dc, rust = 0xf05820, salmon = 0xff6c70;
static constexpr Vec navel{55, 60, 0};

static void shell(Sculpture& nautilus) {
    spiralShell(nautilus, {.navel = navel, .radius = 38, .end = 3.5, .colour = ivory}).pattern([](Vec at, Colour before) {
        const double x = at.x - navel.x, y = at.y - navel.y, far = std::hypot(x, y), angle = std::atan2(y, x);
        const double flame = std::sin(angle * 11 + far * .09);  // back from the outer edge
        return mix(before, rust, smooth(.1, .5, flame) * smooth(14, 34, far));
    });
}

void nautilus(Figure& figure, double phase) {
    const double wave = swing(phase, 3);
    Sculpture nautilus;
    nautilus.lamp.rim = seaGreen;
    shell(nautilus);
    const Joint face({106, 82, 16}, {.turn = .2, .tilt = .2});
    for (int i = 0; i < 9; i++) {
        const double t = i / 8., angle = 1.2 + t * 2.1 + .1 * wave * std::sin(i * 1.7), long_ = 36 + 6 * std::sin(i * 2.4), curl = i % 2 ? .8 : -.6;
        const auto on = [&](double far, double bend) { return Vec{106 + std::sin(angle + bend) * far, 92 - std::cos(angle + bend) * far,
                                                                  12 + (i % 3) * 6.}; };
        nautilus.mass(finish::wet).chain({{on(6, 0), 6}, {on(long_ * .5, -curl * .2), 5}, {on(long_ * .85, curl * .2), 3.6},
                                          {on(long_, curl * .55), 1.6}}, i % 2 ? salmon : Colour(0xffa888));
    }
    Mass& head = nautilus.mass({.gloss = .5, .focus = 24, .fuzz = .3, .flesh = .4}, 6).on(face);
    head.ball({0, 0, 0}, {26, 23, 21}, salmon).ball({-6, -18, 0}, {28, 11, 20}, rust, -.2);
    eyes(nautilus, head, face, {.at = {12, 0, 13}, .radius = 11.5, .iris = 0x18c8b0, .lid = 0xff8c78, .gaze = {-.1, 0},
                                .open = .84 - 1.2 * moment(phase, .5, .2), .lower = .78, .wide = 1.04, .size = .8});
    nautilus.put(figure);
    figure.outline({0x260a1c, .95}, 1.1);
}

}  // namespace art::slot_quillomar
