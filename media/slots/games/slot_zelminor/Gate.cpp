// The city's gate, and the drum that wakes it.
#include "media/parts/Eaves.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_zelminor/Symbols.h"

namespace art::slot_zelminor {

void gateSymbol(Figure& figure, double phase) {
    const double open = 15 * pulse(phase);
    figure.add(matter::stone, facet("12,128 22,62 128,62 138,128"), down(62, 128, {0xffe8c0, 0xd8a060}), [](cairo_t* c) {
        for (int row = 0; row < 6; row++) {
            const double y = 73 + row * 11;
            drawn(curve({{8, y}, {142, y}}), {0x8a5420, .6}, 1.4)(c);
            for (double x = row % 2 ? 18 : 8; x < 144; x += 20) drawn(curve({{x, y - 11}, {x, y}}), {0x8a5420, .6}, 1.4)(c);
        }
    });
    const Shape arch = blob("50,128 | 50,92 58,76 75,70 92,76 100,92 100,128 |");
    figure.add(matter::cast(metal::gold), drawn(arch, white, 6));
    figure.mark(painted(arch, around({75, 110}, 40, {0xffffff, 0xffe870, 0xff9020})));
    for (const double side : {-1., 1.})
        figure.add(matter::lacquer(2), [&](cairo_t* c) {
            clipped(arch, painted(plate(side < 0 ? 49 - open : 75.6 + open, 66, 25.4, 64), 0xd81830, [&](cairo_t* c) {
                for (double y = 82; y < 124; y += 11)
                    for (const double x : {8., 18.}) painted(disc({75 + side * (x + open), y}, 2.6), 0xffe070)(c);
            }))(c);
        });
    figure.add(matter::lacquer(1.5), plate(42, 40, 66, 22), 0xd02038,
               drawn(together({curve("53,40 53,62"), curve("64,40 64,62"), curve("75,40 75,62"), curve("86,40 86,62"), curve("97,40 97,62")}), 0xffc848, 2.4));
    tiledRoof(figure, {75, 65}, 68, 17, 0x18b0a0);
    tiledRoof(figure, {75, 42}, 50, 24, 0x18b0a0);
    for (const double x : {32., 118.}) paperLamp(figure, {x, 88 + swing(phase, 2)}, 8.4, 0xff3020, true);
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 121});
    figure.outline({0x1c0820, .95});
}

void drum(Figure& figure, double phase) {
    const double left = pulse(phase, 2), right = pulse(phase + .25, 2);
    const Point skin{75, 64};
    figure.twins(matter::lacquer(2), facet("38,96 52,102 34,133 18,133"), 0x283898);
    figure.add(matter::lacquered, disc({75, 70}, 56), around({60, 60}, 66, {0xffb048, 0xf06018, 0x9c2404}));
    figure.add(matter::cast(metal::gold), drawn(disc(skin, 49), white, 5));
    figure.add(matter::hide, disc(skin, 47), around({62, 48}, 60, {0xffffff, 0xfff0d0, 0xf0c888}));
    // Three drops chase each other.
    const Colour drops[] = {0xe82030, 0x18a8a0, 0xffb020};
    for (int i = 0; i < 3; i++) {
        const auto laid = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, i * fullTurn / 3 + .1 * swing(phase, 2)), skin); };
        figure.mark(laid(blob("0,-2 6,-12 4,-26 16,-37 33,-30 37,-12 | 27,-16 20,-8 12,-2")), drops[i]);
    }
    for (int i = 0; i < 18; i++) figure.add(matter::cast(metal::gold), disc(polar(skin, i * pi / 9, 53), 3));
    for (const double side : {-1., 1.}) {
        const double lift = side < 0 ? left : right;
        const Point hand{75 + side * 71, 18 - 6 * lift}, head{75 + side * (14 + 6 * lift), 52 - 24 * lift};
        figure.add(matter::lacquered, wire({hand, head}, 7), 0x8a4018);
        figure.add(matter::fur, disc(head, 8.6), 0xf83048);
    }
    figure.outline({0x301004, .95});
}

}  // namespace art::slot_zelminor
