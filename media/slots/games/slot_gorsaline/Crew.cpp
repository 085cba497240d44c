#include "media/parts/Folk.h"
#include "media/parts/Fur.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_gorsaline/Symbols.h"

namespace art::slot_gorsaline {

// His visor is up: he has seen who wants to race him.
void driver(Figure& figure, double phase) {
    const Face him{.centre = {75, 65}, .size = 27, .skin = 0xe8a070, .iris = 0x28a8f0, .eyeSize = 1.15, .closed = moment(phase, .5, .2),
                   .smile = 1, .man = true, .jaw = 1.08, .turn = glance(.36, phase), .frown = .5, .wry = .9};
    const Paint shell = down(0, 108, {0xffffff, 0xdce4f8, 0x8a98c8});
    figure.add(matter::silk, blob("10,124 | 18,102 50,92 100,92 132,102 140,124 |"), 0xe81c48,
               drawn(together({curve("34,92 30,124"), curve("116,92 120,124")}), white, 8));
    figure.add(matter::lacquered, blob("75,0 110,12 125,46 120,84 100,106 75,110 50,106 30,84 25,46 40,12"), shell);
    face(figure, him);
    for (const double side : {-1., 1.})
        figure.add(matter::lacquered, blob({{75 + side * 47, 42, corner}, {75 + side * 50, 70}, {75 + side * 38, 100, corner}, {75 + side * 25, 104, corner},
                                            {75 + side * 29, 84}, {75 + side * 30, 44, corner}}), shell, painted(plate(75 + side * 42 - 4, 30, 8, 80), neonPink));
    figure.add(matter::hide, wire("47,98 75,110 103,98", 5), 0x282c40);
    figure.add(matter::lacquered, blob("26,48 | 32,18 52,3 75,-2 98,3 118,18 124,48 | 100,42 75,40 50,42"), down(-2, 48, {0x58a0ff, 0x1440d0}),
               drawn(together({curve("50,0 44,22 44,44"), curve("100,0 106,22 106,44")}), white, 7));
    figure.add(matter::chased(metal::gold, 6), star({75, 17}, 5, 14 + 2 * pulse(phase, 2), 6, 2 * pi / 5 * smooth(0, 1, phase)));
    figure.add(matter::glass, blob("23,44 | 48,32 75,29 102,32 127,44 | 126,56 | 100,46 75,43 50,46 | 24,56"), along({24, 30}, {126, 56}, {0xff9cf0, 0xff2ecb, 0x6820c8}));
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
