#include "media/parts/Faces.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Cloth.h"
#include "media/slots/games/slot_dervanth/Symbols.h"

namespace art::slot_dervanth {

void marisel(Figure& figure, double phase) {
    const Face her{.centre = {75, 52}, .size = 22, .iris = 0x38b070, .eyeSize = 1.12, .closed = moment(phase, .5, .25), .smile = .7};
    const Paint hair = down(16, 120, {0xffe888, 0xf0b038, 0xc07018});
    const double sway = 2 * swing(phase, 2);
    figure.add(matter::silk, blob({{75, 12}, {108, 26}, {122 + sway, 70}, {134 + sway, 116, corner}, {16 + sway, 116, corner}, {28 + sway, 70}, {42, 26}}),
               down(12, 116, {0xffffff, 0xc8d8ff}), folds({75, 0}, 1.1, 130, 12, {0x6070c0, .35}, {0xffffff, .5}));
    figure.add(matter::fur, blob("75,17 100,27 104,56 98,84 52,84 46,56 50,27"), hair);
    neck(figure, her, 100, 9);
    figure.add(matter::skin, blob("38,104 56,88 94,88 112,104 75,120"), her.skin);
    figure.add(matter::silk, blob("22,129 | 28,102 50,90 | 58,106 75,111 92,106 100,90 | 122,102 128,129 |"), down(88, 130, {0xf04c88, 0x980c48}),
               drawn(curve("50,90 58,106 75,111 92,106 100,90"), 0xffd860, 6));
    beadString(figure, "63,88 68,96 75,98 82,96 87,88", 2.2, {0xfff4ec});
    face(figure, her);
    figure.twins(matter::fur, blob("75,20 | 76,30 | 62,38 54,52 51,66 | 46,44 54,25"), hair, drawn(together({curve("74,24 58,33 50,54"), curve("75,28 61,35 53,50")}), {0x9c5410, .5}, .9));
    for (const double side : {-1., 1.})
        for (int plait = 7; plait >= 0; plait--)
            figure.add(matter::fur, oval({75 + side * (26 + plait * .9) + (plait % 2 ? 1.6 : -1.6), 66. + plait * 7}, 7.4 - plait * .3, 5.4, plait % 2 ? .6 : -.6), hair);
    const Line wreath = placesAlong("47,36 58,23 75,18 92,23 103,36", 14);
    for (const Point at : wreath)
        for (const double turn : {-.8, .8}) greenLeaf(figure, at, polar(at, angleOf({75, 50}, at) + turn, 14), 4);
    int number = 0;
    for (const Point at : wreath) rose(figure, at, 7 + pulse(phase, 2), number % 2 ? 0xfff0f0 : 0xf02850, number), number++;
    figure.outline({0x30102c, .95});
}

}  // namespace art::slot_dervanth
