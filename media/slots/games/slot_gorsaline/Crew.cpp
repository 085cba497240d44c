#include "media/parts/Folk.h"
#include "media/parts/Fur.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_gorsaline/Symbols.h"

namespace art::slot_gorsaline {

void driver(Figure& figure, double phase) {
    const Face him{.centre = {75, 60}, .size = 25, .skin = 0xe8a070, .iris = 0x28a8f0, .eyeSize = 1.15, .closed = moment(phase, .5, .2),
                   .man = true, .turn = glance(.22, phase)};
    figure.add(matter::silk, blob("14,124 | 22,100 50,88 100,88 128,100 136,124 |"), 0xe81c48,
               drawn(together({curve("34,92 30,124"), curve("116,92 120,124")}), white, 8));
    figure.add(matter::lacquered, blob("75,4 106,14 120,46 116,80 100,103 75,108 50,103 34,80 30,46 44,14"), down(4, 108, {0xffffff, 0xdce4f8, 0x8a98c8}),
               drawn(together({curve("54,4 42,28 30,40"), curve("96,4 108,28 120,40")}), neonPink, 8));
    face(figure, him);
    figure.add(matter::lacquered, blob("44,44 | 46,20 75,9 104,20 106,44 | 75,42"), down(8, 44, {0x3c78ff, 0x1430b0}));
    figure.add(matter::lacquered, blob("36,66 | 56,73 75,72 94,73 114,66 | 106,94 75,107 44,94"), down(68, 108, {0xffffff, 0x9aa8d8}),
               drawn(together({curve("66,84 66,95"), curve("75,84 75,98"), curve("84,84 84,95")}), 0x182048, 4));
    figure.add(matter::cast(metal::chrome), drawn(blob("42,47 75,42 108,47 108,68 75,73 42,68"), white, 4));
    figure.smudge(facet("88,45 98,46 88,71 78,71"), {0xffffff, .25}, .6);
    figure.add(matter::chased(metal::gold, 6), star({75, 26}, 5, 16 + 3 * pulse(phase, 2), 7, 2 * pi / 5 * smooth(0, 1, phase)));
    nameplate(figure, "WILD", wildGreen, metal::chrome, {75, 118});
    figure.outline({0x100c30, .95});
}

void mechanic(Figure& figure, double phase) {
    const Face her{.centre = {62, 60}, .size = 25, .skin = 0xf4b888, .iris = 0x28b878, .lidColour = 0xa040e0, .eyeSize = 1.15,
                   .closed = moment(phase, .5, .22), .smile = 1, .turn = glance(.32, phase), .wry = .8};
    const Hair pink{{0xffa0e8, 0xe038b0, 0x700a58}, Cut::bob, -.5};
    for (int i = 0; i < 3; i++) lock(figure, {{40, 34}, {10. + i * 9 + 3 * swing(phase, 2), 82. + i * 9}, 11, 9, 0x8a0c78, 0xff58d0});
    hairBehind(figure, her, pink);
    neck(figure, her, 104, 20);
    figure.add(matter::cloth, blob("12,131 | 20,110 48,98 | 62,112 | 76,98 | 104,110 112,131 |"), down(98, 131, {0xff9a28, 0xe0500c}),
               drawn(together({curve("38,100 40,132"), curve("86,100 84,132")}), 0x1c3890, 9));
    face(figure, her);
    hairBefore(figure, her, pink);
    figure.add(matter::cloth, blob("33,40 | 38,18 62,8 86,18 91,40 | 62,34"), down(8, 40, {0x58f0e0, 0x0c98b0}));
    figure.add(matter::lacquer(2), blob("30,42 | 62,30 104,38 | 94,45 62,39"), 0x0c6890);
    figure.mark(facet("66,12 55,23 61,23 58,31 70,19 63,19"), 0xffe840);
    figure.smudge(wire("76,73 82,70", 3), {0x281810, .6}, .6);
    const auto put = [&](const Shape& shape) { return turned(shape, {118, 108}, .1 + .16 * swing(phase, 2)); };
    figure.add(matter::forged(metal::silver, 3),
               put(blob("112,128 | 112,62 | 102,50 102,35 111,25 | 112,43 | 124,43 | 125,25 | 134,35 134,50 124,62 | 124,128 |")));
    figure.add(matter::skin, all({arm({{92, 112}, {95, 122}, {107, 112}}, 16, her.skin), fist({{107, 112}, -.45, 27, her.skin, -1})}));
    figure.add(matter::cloth, wire("90,107 91,119", 20), 0xf07018);
    figure.outline({0x280820, .95});
}

}  // namespace art::slot_gorsaline
