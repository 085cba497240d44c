#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_mervalot/Symbols.h"

namespace art::slot_mervalot {

void burningStar(Figure& figure, double phase) {
    const Point middle{75, 66};
    for (int i = 0; i < 10; i++) {
        const double angle = i * fullTurn / 10, lick = .16 * swing(phase, 3) * (i % 2 ? 1 : -1), reach = i % 2 ? 60 : 64;
        const Line tongue{middle, middle + dial(angle - .12, reach * .55), middle + dial(angle + .06, reach * .8), middle + dial(angle - .06 + lick, reach)};
        figure.mark(strand(tongue, 50, 1), around(middle, 66, {0xffe060, 0xff9018, 0xe02010}));
        figure.mark(scaled(strand(tongue, 40, 1), middle, .76, .76), around(middle, 52, {0xffffff, 0xffe860, 0xffa820}));
    }
    figure.add(matter::chased(metal::copper, 4), star(middle, 5, 54, 25));
    for (int i = 0; i < 10; i++)
        figure.mark(facet({middle, middle + dial((i + i % 2) * pi / 5, 45), middle + dial((i + 1 - i % 2) * pi / 5, 20)}),
                    around(middle, 46, i % 2 ? Tones{0xffffff, 0xfff080} : Tones{0xffe060, 0xff9810}));
    nameplate(figure, "SCATTER", scatterViolet, metal::copper, {75, 118});
    figure.outline({0x400c04, .95});
    figure.shine(middle, 40, {0xffffff, .7 * pulse(phase, 2)});
}

void starChart(Figure& figure, double phase) {
    const Point pole{75, 67};
    figure.add(matter::paper, blob("20,18 | 75,15 130,18 | 130,116 | 75,119 20,116 |"), around(pole, 80, {0xfff4d0, 0xe0b870}));
    figure.mark(painted(disc(pole, 46), around(pole, 48, {0x3858d8, 0x101860}), [&](cairo_t* c) {
        drawn(together({disc(pole, 39), disc(pole, 22)}), {0xffd870, .6}, 1.1)(c);
        for (int i = 0; i < 12; i++) drawn(curve({polar(pole, i * pi / 6, 39), polar(pole, i * pi / 6, 46)}), 0xffd870, 1.4)(c);
        const Line wain = "44,62 | 58,55 | 70,62 | 81,72 | 83,90 | 101,87 | 104,68 | 81,72 |";
        drawn(curve(wain), 0xb8e8ff, 1.4)(c);
        for (const Point at : wain) painted(star(at, 4, 6 + 3 * pulse(phase, 2), 2.2), 0xfff8c0)(c);
        painted(crescent({86, 44}, 9, -.5, .55), 0xffe060)(c);
    }));
    figure.twins(matter::cast(metal::copper), together({wire("17,8 17,126", 5), disc({17, 8}, 5.6), disc({17, 126}, 5.6)}));
    figure.twins(matter::wax, plate(8, 14, 18, 106, 4), 0xf8e0a8, painted(plate(0, 62, 30, 9), 0xd82840));
    figure.outline({0x28180c, .95});
}

}  // namespace art::slot_mervalot
