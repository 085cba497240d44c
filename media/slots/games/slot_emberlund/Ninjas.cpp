#include "media/parts/Faces.h"
#include "media/parts/Labels.h"
#include "media/parts/Limbs.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_emberlund/Symbols.h"

namespace art::slot_emberlund {

static Paint clothOf(const Hue& suit, double top, double bottom) { return down(top, bottom, {{0, suit.light}, {.45, suit.body}, {1, suit.deep}}); }

void hoodedHead(Figure& figure, Point middle, double size, const Hue& suit, Colour scarf, double phase) {
    const auto put = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size / 30, size / 30), middle); };
    const double flutter = 5 * swing(phase, 2), unit = size / 30;
    for (double drop : {0., 15.}) figure.add(matter::silk, put(strand({{24, -15}, {38, -22 + drop * .6 + flutter}, {56, -20 + drop - flutter}}, 9, 3)),
                                             scarf);
    figure.add(matter::cloth, put(blob("0,-33 23,-25 31,-2 24,21 0,32 -24,21 -31,-2 -23,-25")), clothOf(suit, middle.y - size * 1.1, middle.y + size * 1.3),
               drawn(put(together({curve("-18,17 0,14 18,17"), curve("-12,24 0,22 12,24")})), alpha(suit.deep, .7), 1.5 * unit));
    const Face child{.centre = middle - Point{0, 2.4} * unit, .size = 28 * unit, .iris = 0x9c5820, .closed = moment(phase, .5, .2), .man = true, .turn = 0};
    const Shape slit = put(blob("-27,-12 0,-14 27,-12 25,10 0,8 -25,10"));
    figure.mark(clipped(slit, [&](cairo_t* c) {
        Figure inside(c, Area{middle.x - size, middle.y - size, 2 * size, 2 * size});
        face(inside, child);
        inside.canvas.put(c);
    }));
    figure.mark(drawn(slit, alpha(suit.deep, .8), 2 * unit));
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

static void limb(Figure& figure, const Line& bones, double width, const Paint& cloth) {
    figure.add(matter::cloth, together({disc(bones.front(), width / 2), strand(bones, width, width * .8), disc(bones.back(), width * .4)}), cloth);
}

// On one leg, arms spread like a crane's wings.
void craneNinja(Figure& figure, const Hue& suit, Colour scarf, double phase) {
    const double sway = 4 * swing(phase), lift = 4 * pulse(phase, 2);
    const Paint cloth = clothOf(suit, 50, 136);
    limb(figure, {{72, 96}, {72, 114}, {74, 130}}, 17, cloth);
    figure.add(matter::cloth, oval({72, 131}, 14, 5), suit.deep);
    limb(figure, {{82, 96}, {106, 92 - lift}, {98, 112 - lift}}, 18, cloth);
    figure.add(matter::cloth, oval({95, 117 - lift}, 6, 12, .3), suit.deep);
    for (const double side : {-1., 1.}) {
        const Point hand{75 + side * 59, 46 + side * sway};
        limb(figure, {{75 + side * 18, 72}, {75 + side * 42, 66 + side * sway * .5}, hand}, 17, cloth);
        figure.add(matter::silk, wire({hand + Point{-side * 7, 8}, hand + Point{side * 3, 6}}, 5), scarf);
        figure.add(matter::skin, openHand({hand, side > 0 ? -.7 : -2.44, 19, 0xffc898, -side, .1}));
    }
    figure.add(matter::cloth, blob("54,66 75,60 96,66 92,92 88,104 75,108 62,104 58,92"), cloth);
    figure.add(matter::silk, wire("59,97 75,100 91,97", 7), scarf);
    hoodedHead(figure, {75, 38}, 28, suit, scarf, phase);
}

// Only eyes and fingers show above the ridge.
void peepingNinja(Figure& figure, const Hue& suit, Colour scarf, double phase) {
    const double up = 9 * pulse(phase);
    longSword(figure, {118, 112 - up}, {40, 22 - up});
    figure.add(matter::cloth, moved(blob("36,134 | 42,104 75,92 108,104 114,134 |"), {0, -up * .5}), clothOf(suit, 90, 134));
    hoodedHead(figure, {75, 78 - up}, 35, suit, scarf, phase);
    figure.add(matter::stone, blob("0,112 | 150,112 | 146,134 4,134 |"), down(112, 134, {0x8890b8, 0x383c5c}), [](cairo_t* c) {
        for (double x = 4; x < 150; x += 13) drawn(curve({{x, 110}, {x - 2, 136}}), {0x181830, .7}, 2.4)(c);
    });
    figure.add(matter::horn, wire("2,112 148,112", 8), 0xa8b0d0);
    for (const double x : {30., 112.})
        for (double finger = 0; finger < 4; finger++) figure.add(matter::skin, together({wire({{x + finger * 6, 106}, {x + finger * 6, 116}}, 5.4)}),
                                                                 0xffc898);
}

// A star is about to leave his hand.
void throwingNinja(Figure& figure, const Hue& suit, Colour scarf, double phase) {
    const double swung = pulse(phase, 2);
    const Paint cloth = clothOf(suit, 50, 136);
    limb(figure, {{66, 98}, {38, 104}, {20, 126}}, 19, cloth);
    limb(figure, {{84, 98}, {108, 106}, {106, 126}}, 19, cloth);
    for (const Point foot : Line("16,130 110,130")) figure.add(matter::cloth, oval(foot, 14, 5.4), suit.deep);
    const Point hand{120 + 8 * swung, 30 + 14 * swung};
    limb(figure, {{94, 72}, {118, 60}, hand}, 17, cloth);
    figure.add(matter::cloth, blob("54,66 75,60 98,68 94,92 90,106 75,110 62,106 56,92"), cloth);
    figure.add(matter::silk, wire("59,99 75,102 91,99", 7), scarf);
    hoodedHead(figure, {70, 40}, 28, suit, scarf, phase);
    limb(figure, {{56, 74}, {36, 84}, {48, 96}}, 16, cloth);
    figure.add(matter::skin, fist({{44, 94}, .3, 17, 0xffc898}));
    for (int i = 0; i < 4; i++)
        figure.add(matter::chased(metal::silver, 3), moved(turned(blob("-5,-2 | 0,-18 | 5,-2 | 0,4 |"), {0, 0}, i * pi / 2 + swung * 2), hand + Point{10,
                                                                                                              -12}));
    figure.add(matter::skin, fist({hand, -.8, 18, 0xffc898}));
}

}  // namespace art::slot_emberlund
