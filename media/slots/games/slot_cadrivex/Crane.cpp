#include "media/parts/Fowl.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_cadrivex/Palette.h"
#include "media/slots/games/slot_cadrivex/Symbols.h"

namespace art::slot_cadrivex {

// Golden bristles stand like rays behind the head; they open when the crane dances.
static void crown(Sculpture& sculpture, const Joint& head, double u, double spread) {
    constexpr int count = 13;
    Mass& gold = sculpture.mass(finish::metal, 0).on(head);
    for (int i = 0; i < count; i++) {
        const double angle = -pi / 2 + (i - count / 2) * (.2 + .016 * spread), far = (i % 2 ? 2 : 1.76) * u;
        const Vec tip{std::cos(angle) * far, std::sin(angle) * far, -.5 * u};
        gold.limb({0, -.3 * u, -.4 * u}, .05 * u, tip, .07 * u, 0xffc030).ball(tip, .13 * u, 0xffd858);
    }
}

void crane(Figure& figure, double phase) {
    figure.view({-7, -11}, 164);
    const double u = 27, dance = pulse(phase, 2);
    const Joint head({66, 46 + 2 * dance, 0}, {.turn = -.56, .tilt = -.06 + .06 * swing(phase)});
    const auto at = [&](double x, double y, double z) { return Vec{x, y, z} * u; };
    Sculpture sculpture;
    crown(sculpture, head, u, dance);
    Mass& plumes = fowlHead(sculpture, {.joint = head, .size = u, .plumage = 0x3c2c8c, .face = 0xffffff, .beak = 0x7c74b0, .length = 1.3, .deep = .26, .open = .24 * pulse(phase, 4), .iris = 0x38b8f8, .eye = 1.1,
                                        .closed = moment(phase, .5, .2)});
    plumes.ball(at(0, -.78, .5), at(.34, .24, .34), 0xff3c30);
    sculpture.mass(finish::skin, .1 * u).on(head).chain({{at(0, .6, .62), .2 * u}, {at(0, 1, .66), .26 * u}, {at(0, 1.3, .6), .14 * u}}, 0xff3c30);
    const Joint body({78, 122, -20});
    sculpture.mass(finish::feather, 8).chain({{{70, 62, -6}, 15}, {{80, 82, -14}, 14}, {{78, 104, -16}, 20}, {{78, 128, -10}, 30}}, 0x88b4ff);
    for (const double side : {-1., 1.})
        fowlWing(sculpture, body, {.shoulder = {side * 12, -6, -10}, .length = 62, .side = side, .angle = .5 + .3 * dance, .spread = 1.7, .near = 0xffffff, .middle = 0xffc038, .far = 0xc8401c, .feathers = 6});
    collar(sculpture, {78, 93, -8}, 18, 3.3);
    sculpture.put(figure);
    figure.outline({0x0e0a26, .95}, 1.1);
}

}  // namespace art::slot_cadrivex
