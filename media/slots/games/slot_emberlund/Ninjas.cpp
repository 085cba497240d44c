#include "media/parts/Eyes.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_emberlund/Symbols.h"

namespace art::slot_emberlund {

static Paint clothOf(const Hue& suit, double top, double bottom) { return down(top, bottom, {{0, suit.light}, {.45, suit.body}, {1, suit.deep}}); }

void hoodedHead(Figure& figure, Point middle, double size, const Hue& suit, Colour scarf, double phase) {
    const auto put = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size / 30, size / 30), middle); };
    const double flutter = 5 * swing(phase, 2), unit = size / 30;
    for (double drop : {0., 15.}) figure.add(matter::silk, put(strand({{24, -15}, {38, -22 + drop * .6 + flutter}, {56, -20 + drop - flutter}}, 9, 3)), scarf);
    figure.add(matter::cloth, put(blob("0,-33 23,-25 31,-2 24,21 0,32 -24,21 -31,-2 -23,-25")), clothOf(suit, middle.y - size * 1.1, middle.y + size * 1.3),
               drawn(put(together({curve("-18,17 0,14 18,17"), curve("-12,24 0,22 12,24")})), alpha(suit.deep, .7), 1.5 * unit));
    figure.add(matter::skin, put(blob("-25,-10 0,-9 25,-10 23,7 0,6 -23,7")), 0xffc898);
    for (double side : {-1., 1.}) {
        eyeIn(figure, {.centre = middle + Point{side * 11.5, -1} * unit, .radius = 4 * unit, .bright = 0xc87828, .dark = 0x201008,
                       .lid = 0xffc898, .rimWidth = unit, .closed = moment(phase, .5, .2)},
              put(almond({side * 4, 1.5}, {side * 21, -3}, 6, 5)));
        figure.mark(put(strand({{side * 3, -3}, {side * 22, -9}}, 4, 2)), 0x180c10);
    }
    figure.add(matter::silk, put(wire("-26,-14 0,-16 26,-14", 9)), scarf);
    figure.add(matter::forged(metal::silver, 1.5), put(star({0, -16}, 4, 7, 3)));
}

void redScarf(Figure& figure, double phase) {
    figure.add(matter::enamel, disc({75, 60}, 57), around({62, 40}, 72, {0xffe8a0, 0xffa030, 0xf05014}));
    longSword(figure, {14, 14}, {110, 112});
    figure.add(matter::cloth, blob("20,118 | 28,98 54,86 96,86 122,98 130,118 |"), clothOf(nightSuit, 80, 122));
    figure.add(matter::silk, strand({{96, 90}, {120, 78 + 5 * swing(phase, 2)}, {146, 84 - 5 * swing(phase, 2)}}, 20, 5), 0xc81020);
    figure.add(matter::silk, wire("46,86 75,98 104,86", 18), 0xf02430);
    hoodedHead(figure, {75, 52}, 37, nightSuit, 0xf02430, phase);
    nameplate(figure, "WILD", wildGreen, metal::silver, {75, 118});
    figure.outline({0x180808, .95});
}

void crouchingNinja(Figure& figure, const Hue& suit, Colour scarf, double phase) {
    const double bob = 3 * pulse(phase);
    const Paint cloth = clothOf(suit, 56, 140);
    longSword(figure, {26, 20 + bob}, {122, 108 + bob});
    figure.twins(matter::cloth, together({strand({{68, 102 + bob}, {40, 100}}, 24, 20), disc({39, 101}, 10.5), strand("39,101 46,124", 20, 12)}), cloth);
    figure.twins(matter::cloth, oval({41, 127}, 14, 5.5), suit.deep);
    figure.add(matter::cloth, moved(blob("52,66 75,60 98,66 92,92 90,110 75,114 60,110 58,92"), {0, bob}), cloth);
    figure.add(matter::silk, moved(wire("59,99 75,102 91,99", 7), {0, bob}), scarf);
    figure.twins(matter::cloth, moved(wire("54,72 44,86 68,86", 13), {0, bob}), cloth);
    figure.add(matter::skin, moved(together({oval({75, 86}, 9, 7), wire("75,84 75,73", 5.4)}), {0, bob}), 0xffc898);
    hoodedHead(figure, {75, 36 + bob}, 29, suit, scarf, phase);
}

}  // namespace art::slot_emberlund
