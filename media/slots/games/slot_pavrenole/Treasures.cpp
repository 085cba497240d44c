#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_pavrenole/Symbols.h"

namespace art::slot_pavrenole {

void handMirror(Figure& figure, double phase) {
    const Point middle{82, 48};
    figure.add(matter::cast(metal::gold), together({strand("60,78 34,104", 10, 13), disc({56, 82}, 9), disc({30, 106}, 9)}));
    figure.add(matter::chased(metal::gold, 4), star(middle, 16, 47, 39));
    for (int i = 0; i < 12; i++) bead(figure, polar(middle, i * pi / 6, 36), 4.4, i % 3 == 0 ? 0x20d890 : i % 3 == 1 ? 0xf82050 : 0x3878ff);
    figure.add(matter::forged(metal::gold, 2), disc(middle, 31));
    figure.add(matter::glass, disc(middle, 28), along({60, 24}, {104, 74}, {0xffffff, 0xa0e0ff, 0x6890e8}),
               painted(moved(together({facet("52,60 88,14 98,18 58,70"), facet("66,72 104,26 107,30 70,76")}), {20 * swing(phase), 0}), {0xffffff, .75}));
    figure.lamp({70, 36}, 12 + 10 * pulse(phase), white);
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 120});
    figure.outline({0x301404, .95});
    figure.halo({78, 56}, 72, {{0, {0xffe8a0, .9}}, {1, {0xffe8a0, 0}}});
}

void mangoes(Figure& figure, double phase) {
    for (const Point tip : Line("4,40 40,4 146,30")) greenLeaf(figure, {76, 16}, tip, 8, {0x186020, 0x90e048}, 5);
    for (const double side : {1., -1.}) {
        const auto put = [&](const Shape& shape) { return turned(shape, {76, 14}, -side * .44 + .1 * swing(phase) * side); };
        figure.add(matter::wood, put(wire("76,14 76,36", 3.4)), 0x688028);
        figure.add(matter::wax, put(blob("78,32 102,44 108,78 94,108 66,122 60,104 48,76 54,44")),
                   around({76 + side * 22, 40}, 84, side > 0 ? Tones{0xff8020, 0xffd028, 0x88c028} : Tones{0xe81830, 0xff7818, 0xffd830}),
                   spots(30, {16, 40}, {136, 116}, .5, .9, {0xfff8c0, .6}));
    }
    figure.outline({0x301004, .95});
}

void ankleBells(Figure& figure, double phase) {
    const auto onCuff = [](double angle, double lower) { return Point{75 + 58 * std::cos(angle), 40 + lower + 24 * std::sin(angle)}; };
    figure.add(matter::cloth, drawn(oval({75, 40}, 58, 24), 0x781028, 16));
    figure.add(matter::cloth, blob("11,36 | 34,54 75,60 116,54 139,36 | 139,78 | 116,100 75,108 34,100 11,78 |"), 0xd81840,
               drawn(curve("11,40 34,58 75,64 116,58 139,40"), 0xffd050, 3));
    for (const int row : {0, 1})
        for (int i = 0; i < 5 + row; i++) {
            const Point at = onCuff(pi / 2 + (i - (4 + row) / 2.) * (row ? .42 : .46), 16. + row * 27) + Point{3 * swing(phase, 3) * (row ? 1 : -1), 6};
            figure.add(matter::cast(metal::gold), disc(at, 12));
            figure.mark(all({drawn(curve({at + Point{0, 3}, at + Point{0, 11}}), 0x402004, 2), painted(disc(at + Point{0, 3}, 2.2), 0x402004)}));
        }
    bow(figure, {75, 16}, 20, 0x28c8a0, swing(phase));
    figure.outline({0x300810, .95});
}

void jasmineGarland(Figure& figure, double phase) {
    const Line loop = placesAlong("75,16 112,24 126,54 106,86 75,96 44,86 24,54 38,24 75,16", 16);
    for (const Point at : loop) greenLeaf(figure, at, polar(at, angleOf({75, 56}, at) + .6, 20), 5, {0x187028, 0x98e858});
    for (int i = 0; const Point at : loop) {
        if (i++ % 5 == 0) figure.add(matter::petal, star(at, 12, 13, 10), around(at, 13, {0xe85008, 0xffb820}), drawn(star(at, 8, 7, 4), {0xa03008, .5}, 1));
        else blossom(figure, at, 13, 0xfffcf0, 6, i + .3 * swing(phase));
    }
    silkTassel(figure, {75, 100}, 30, 0xf02858, swing(phase));
    rose(figure, {75, 96}, 13, 0xf02858);
    figure.outline({0x14200c, .95});
}

}  // namespace art::slot_pavrenole
