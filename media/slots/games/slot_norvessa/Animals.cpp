#include "media/parts/Eaves.h"
#include "media/parts/Eyes.h"
#include "media/parts/Folk.h"
#include "media/parts/Motion.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_norvessa/Symbols.h"

namespace art::slot_norvessa {

void whiteCat(Figure& figure, double phase) {
    const Paint coat = down(10, 130, {0xffffff, 0xf0e4e8});
    const Point paw{122 - 3 * pulse(phase, 2), 42 + 14 * pulse(phase, 2)};
    figure.add(matter::fur, strand({{44, 120}, {18, 112}, {14 + 4 * swing(phase), 80}}, 14, 11), 0xffb050);
    figure.add(matter::fur, blob("46,70 94,70 110,104 104,128 | 36,128 | 30,104"), coat, painted(oval({32, 106}, 12, 14), 0xffb050));
    figure.add(matter::fur, together({strand({{98, 92}, {120, 78}, paw}, 22, 18), disc(paw, 12)}), coat);
    figure.mark(together({oval(paw + Point{0, 3}, 5, 4), disc(paw + Point{-6, -3}, 2.2), disc(paw + Point{0, -6}, 2.2),
                          disc(paw + Point{6, -3}, 2.2)}), 0xff90a8);
    figure.add(matter::fur, together({wire("54,100 56,122", 16), oval({92, 124}, 13, 7)}), coat);
    figure.add(matter::silk, wire("44,74 70,84 96,74", 8), 0xe82038);
    figure.add(matter::cast(metal::gold), disc({70 + 2 * swing(phase, 2), 93}, 8.5));
    for (const double side : {-1., 1.}) {
        const auto put = [&](const Shape& shape) { return side > 0 ? mirrored(shape, 70) : shape; };
        figure.add(matter::fur, put(blob("34,36 | 32,16 36,3 | 52,10 62,22 |")), side > 0 ? 0xffb050 : 0xffffff,
                   painted(put(facet("39,28 39,11 54,22")), 0xff98b0));
    }
    figure.add(matter::fur, blob("70,15 98,22 110,52 98,73 70,80 42,73 30,52 42,22"), coat, painted(oval({96, 22}, 18, 14, .5), 0xffb050));
    eyePair(figure, {.centre = {70, 48}, .radius = 8, .bright = 0x68d8ff, .dark = 0x1860b0, .lid = 0xfff8f8, .pupil = .52, .slit = .7,
                     .closed = moment(phase, .5, .4)}, 36);
    figure.mark(facet("65,57 75,57 70,63"), 0xf87090);
    figure.mark(drawn(curve("59,65 65,69 70,63 | 75,69 81,65"), 0x703848, 1.5));
    whiskers(figure, {70, 56}, 46, 0x907888);
    figure.outline({0x381828, .95});
}

void birdOnTwig(Figure& figure, double phase) {
    bloomingBough(figure, "12,116 60,108 104,108 134,88", 10, 12, 0xff90b8);
    figure.view({0, 7 * pulse(phase, 2)}, 150);
    figure.mark(drawn(together({curve("70,88 68,106"), curve("82,88 84,106")}), 0x584038, 3));
    for (const double y : {48., 60.}) feather(figure, {{52, 72}, {6, y + 6 * swing(phase, 2)}, 7, 0x588818, 0x98c830});
    figure.add(matter::feather, blob("94,14 116,24 119,48 110,78 80,94 50,84 42,68 66,48 74,24"), down(14, 94, {0xb8e038, 0x88c028}),
               painted(oval({100, 78}, 30, 30), down(48, 94, {0xffe838, 0xfffaf0, 0xf0e8e0})));
    figure.add(matter::feather, turned(blob("88,52 82,72 60,78 30,72 | 54,58 74,46"), {84, 52}, .5 * pulse(phase, 2)), 0x68a020,
               drawn(together({curve("76,58 40,72"), curve("78,66 50,76")}), 0x305810, 1.4));
    figure.add(matter::horn, facet({{116, 30}, {138, 32 - 3 * pulse(phase, 2)}, {122, 37}, {134, 41 + 3 * pulse(phase, 2)}, {116, 43}}), 0x484050);
    figure.mark(disc({101, 34}, 10), white);
    roundEye(figure, {.centre = {101, 34}, .radius = 5.4, .bright = 0x885028, .dark = 0x180c08, .lid = white});
    figure.outline({0x202008, .95});
}

}  // namespace art::slot_norvessa
