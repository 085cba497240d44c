#include "media/parts/Crowns.h"
#include "media/parts/Fowl.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_lissoma/Palette.h"
#include "media/slots/games/slot_lissoma/Symbols.h"

namespace art::slot_lissoma {

// The left one, or her mirror image; their necks draw a heart.
static void swan(Sculpture& pair, double side, double nod, double lift, double closed) {
    constexpr Colour snow = 0xfffcff, lilac = 0xe0ccff;
    const auto at = [side](double x, double y, double z) { return Vec{75 + side * x, y, z}; };
    Mass& body = pair.mass(finish::feather, 10);
    body.ball(at(42, 102, 0), {33, 17, 20}, snow)
        .chain({{at(16, 104, 6), 12}, {at(32, 82, 8), 10}, {at(46, 58, 8), 8.5}, {at(44, 32, 8), 8}, {at(33, 19, 8), 8}, {at(22, 25 + nod, 10), 8}},
               snow);
    for (int row = 0; row < 2; row++)
        for (int i = 0; i < 5; i++) {
            const double a = .95 + i * .17 + lift * .2, far = 27 - row * 7 - i * 1.6;
            pair.mass(finish::feather, 2).ball(at(22 + std::sin(a) * far, 104 - std::cos(a) * far, 20 + row * 3.), {5.4, far * .95, 4},
                                               (i + row) % 2 ? lilac : snow, side * a);
        }
    const Joint head(at(21, 28 + nod, 12), {.turn = side * -1, .nod = .3});
    fowlHead(pair, {.joint = head, .size = 13, .plumage = snow, .beak = 0xff7c18, .length = .95, .deep = .32, .open = 0, .iris = 0x6a4ae0,
                    .eye = 1.16, .closed = closed}).dye({0, 3, 12}, {5, 5, 8}, 0x2c1c34, .3);
}

// A round pool with rings running outwards.
static void pool(Figure& figure, double phase) {
    const Point middle{75, 119};
    Drawing rings = [&](cairo_t* c) {
        for (int i = 0; i < 4; i++) {
            double t = std::fmod(phase * 2 + i / 4. + .1, 1);
            drawn(oval(middle, 70 * t, 10 * t), {0xf4e8ff, .8 * (1 - t * .6)}, 1.1)(c);
        }
    };
    figure.add(matter::glass, oval(middle, 71, 10.5), down(108, 130, {{0, 0x6a4ae0}, {.5, 0x9a78f8}, {1, 0x3a1c98}}),
               rings);
}

void swans(Figure& figure, double phase) {
    figure.view({0, 2}, 150);
    figure.light = candleLight();
    const double nod = 2.4 * pulse(phase, 2), lift = pulse(phase, 2), closed = moment(phase, .5, .4);
    pool(figure, phase);
    Sculpture pair;
    for (const double side : {-1., 1.}) swan(pair, side, nod, lift, closed);
    crown(pair, {.brim = Joint({53, 17 + nod, 12}, {.nod = .2, .tilt = .06}), .radius = 7.5, .height = 10, .points = 6});
    pair.put(figure);
    goldHeart(figure, {75, 78}, 11 * (1 + .12 * pulse(phase, 4)));
    figure.outline({0x1e0a3c, .95}, 1.1);
}

}  // namespace art::slot_lissoma
