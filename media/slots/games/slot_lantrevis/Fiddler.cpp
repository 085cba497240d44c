#include "media/parts/Faces.h"
#include "media/parts/Fur.h"
#include "media/parts/Labels.h"
#include "media/parts/Limbs.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_lantrevis/Luck.h"
#include "media/slots/games/slot_lantrevis/Symbols.h"

namespace art::slot_lantrevis {

static void redBeard(Figure& figure) {
    for (double out : {1.45, 1.15, .85, .55, .25})
        for (double side : {-1., 1.}) {
            const Point root = Point{68, 62} + dial(pi - side * out, 21 + 2 * std::cos(out));
            lock(figure, {root, root + dial(pi - side * out * .7, 21), 7, side * 2, 0xc8380c, 0xff9a38});
        }
    lock(figure, {{68, 87}, {68, 108}, 7, 0, 0xc8380c, 0xff9a38});
}

static void fiddle(Figure& figure, double stroke) {
    const auto put = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, -.62), {108, 88}); };
    figure.add(matter::wood, put(together({plate(10, -3, 30, 6, 2), disc({40, 0}, 5)})), 0x6a2c10);
    figure.add(matter::lacquer(3), put(blob("-24,0 -19,-14 -7,-15 | -2,-9 4,-12 | 14,-11 19,0 14,11 4,12 | -2,9 -7,15 | -19,14")),
               around({104, 88}, 26, {0xffb850, 0xd8681c, 0x8a300c}));
    figure.mark(put(together({plate(-3, -2.6, 36, 5.2, 2), leaf({-10, 0}, {-23, 0}, 3), wire("-11,-8 -2,-6", 1.5), wire("-11,8 -2,6", 1.5)})), 0x241010);
    figure.mark(drawn(put(curve("-14,0 34,0")), 0xfff0d0, .9));
    figure.add(matter::cloth, wire("128,112 140,94", 13), 0x209838);
    figure.add(matter::skin, fist({{138, 90}, -2, 20, 0xffcfa6}));
    figure.add(matter::wood, moved(wire("97,62 113,106", 2.8), Point{2.4, 6.6} * stroke), 0xfff0c8);
}

void fiddler(Figure& figure, double phase) {
    const Face him{.centre = {68, 60}, .size = 24, .iris = 0x28b060, .lashes = 0x8a2c0c, .eyeSize = 1.1, .closed = moment(phase, .5, .3),
                   .smile = 1, .man = true, .turn = .3, .wry = .8};
    figure.add(matter::cloth, blob("20,112 | 26,94 48,86 88,86 112,94 118,112 |"), down(84, 112, {0x38c040, 0x0a6428}));
    for (double side : {-1., 1.}) figure.add(matter::skin, leaf({68 + side * 20, 64}, {68 + side * 41, 46}, 7), 0xffb890);
    {
        const Leaning head(figure, him, .1 * std::cos(fullTurn * phase));
        face(figure, him);
        redBeard(figure);
        greenHat(figure, {67, 38 - 2 * pulse(phase, 4)}, 39, -.1);
        clover(figure, {90, 19}, 10, 3, .3);
        fiddle(figure, swing(phase, 3));
    }
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 118});
    figure.outline({0x1c1404, .95});
}

}  // namespace art::slot_lantrevis
