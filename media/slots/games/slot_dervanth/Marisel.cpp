#include "media/parts/Gems.h"
#include "media/parts/Hair.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Cloth.h"
#include "media/slots/games/slot_dervanth/Symbols.h"

namespace art::slot_dervanth {

void marisel(Figure& figure, double phase) {
    const Face her{.centre = {75, 52}, .size = 22, .iris = 0x38b070, .lidColour = 0xe07898, .eyeSize = 1.12,
                   .closed = moment(phase, .5, .25), .smile = .95, .jaw = .88, .turn = glance(-.38, phase), .nod = .08, .frown = -.7, .rouge = .5};
    figure.view({13, 9}, 124);
    const double sway = 2 * swing(phase, 2);
    figure.add(matter::silk, blob({{75, 12}, {108, 26}, {122 + sway, 70}, {134 + sway, 116, corner}, {16 + sway, 116, corner}, {28 + sway, 70}, {42, 26}}),
               down(12, 116, {0xffffff, 0xc8d8ff}), folds({75, 0}, 1.1, 130, 12, {0x6070c0, .35}, {0xffffff, .5}));
    const Hair golden{{0xfff0a0, 0xe8a838, 0xa06018}, Cut::bun, 0};
    hairBehind(figure, her, golden);
    neck(figure, her, 100, 9);
    figure.add(matter::skin, blob("38,104 56,88 94,88 112,104 75,120"), her.skin);
    figure.add(matter::silk, blob("22,129 | 28,102 50,90 | 58,106 75,111 92,106 100,90 | 122,102 128,129 |"), down(88, 130, {0xf04c88, 0x980c48}),
               drawn(curve("50,90 58,106 75,111 92,106 100,90"), 0xffd860, 6));
    beadString(figure, "63,88 68,96 75,98 82,96 87,88", 2.2, {0xfff4ec});
    face(figure, her);
    hairBefore(figure, her, golden);
    for (const double side : {-1., 1.})
        for (int plait = 7; plait >= 0; plait--) {
            const Point at{75 + side * (26 + plait * .9) + (plait % 2 ? 1.6 : -1.6), 66. + plait * 7};
            const double turn = plait % 2 ? .6 : -.6;
            const auto strandAt = [&](double y) { return Line{polar(at, turn + pi, 8), at + Point{0, y}, polar(at, turn, 8)}; };
            tresses(figure, oval(at, 8.4 - plait * .3, 5.8, turn), golden.hue, {strandAt(-7), strandAt(7)}, 1.1);
        }
    const Line wreath = placesAlong("47,36 58,23 75,18 92,23 103,36", 14);
    for (const Point at : wreath)
        for (const double turn : {-.8, .8}) greenLeaf(figure, at, polar(at, angleOf({75, 50}, at) + turn, 14), 4);
    int number = 0;
    for (const Point at : wreath) rose(figure, at, 7 + pulse(phase, 2), number % 2 ? 0xfff0f0 : 0xf02850, number), number++;
    figure.view();
    figure.outline({0x30102c, .95});
}

}  // namespace art::slot_dervanth
