#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_zorvandel/Symbols.h"

namespace art::slot_zorvandel {

void spokedWheel(Figure& figure, Point hub, double radius, double turn) {
    const int spokes = radius > 30 ? 16 : 8;
    for (int i = 0; i < spokes; i++) figure.mark(drawn(curve({hub, polar(hub, turn + i * fullTurn / spokes, radius * .8)}), 0xe0e8f8, 1.2 + radius / 50));
    figure.add(matter::wax, ring(hub, radius, radius * .78), radius > 30 ? 0xfff4e0 : 0x484858);
    figure.add(matter::cast(metal::chrome), ring(hub, radius * .81, radius * .7));
    figure.add(matter::lacquered, disc(hub, radius * .22), 0xe83020);
}

static void driver(Figure& figure, Point head, Colour cap, Colour scarf, double flutter) {
    figure.add(matter::silk, strand({head + Point{-4, 15}, head + Point{-24, 10 + flutter}, head + Point{-46, 8 - flutter}}, 9, 4), scarf);
    figure.add(matter::cloth, oval(head + Point{0, 28}, 15, 16), scarf);
    figure.add(matter::skin, disc(head, 15), 0xffcfa6);
    figure.add(matter::hide, moved(blob("-16,10 | -17,-6 -6,-17 8,-16 15,-7 | -3,-5 | -5,10 |"), head), cap);
    figure.mark(moved(blob("3,7 | 13,6 | 9,12"), head), 0x8c1820);
    for (const double x : {3., 13.}) figure.add(matter::glass, disc(head + Point{x, -2}, 5.4), 0xb8f0ff, painted(disc(head + Point{x + 1, -2}, 2.2), 0x182040));
}

void bathtubCart(Figure& figure, double phase) {
    const double bump = -4 * pulse(phase, 3);
    const auto up = [&](const Shape& shape) { return moved(shape, {0, bump}); };
    figure.add(matter::cast(metal::chrome), up(wire("20,62 18,22 28,9 40,14", 4.4)));
    figure.add(matter::cast(metal::chrome), up(oval({43, 17}, 9, 4.4, -.7)));
    driver(figure, {80, 30 + bump}, 0x9c5424, 0xe83020, 3 * swing(phase, 3));
    foam(figure, {{26, 56 + bump}, {66, 55 + bump}, {124, 55 + bump}}, 8);
    figure.add(matter::porcelain, up(blob("12,62 | 140,62 | 132,86 112,102 75,105 38,102 18,86")), down(62, 106, {0xffffff, 0xb8d8f0}),
               painted(up(plate(0, 76, 150, 8)), 0xe83020));
    figure.add(matter::porcelain, up(plate(6, 57, 140, 10, 5)), white);
    figure.add(matter::enamel, up(disc({76, 83}, 13)), 0xffd020, drawn(up(curve("72,78 77,75 | 77,91")), 0x20182c, 3.4));
    for (const double x : {38., 114.}) spokedWheel(figure, {x, 110}, 21, phase * pi);
    figure.outline({0x141834, .95});
}

void barrelCart(Figure& figure, double phase) {
    const double bump = -4 * pulse(phase, 3);
    const auto up = [&](const Shape& shape) { return moved(shape, {0, bump}); };
    figure.add(matter::lacquer(2), up(facet("30,62 8,26 4,28 10,80")), 0x2080f0);
    driver(figure, {70, 27 + bump}, 0x2080f0, 0xffd020, 3 * swing(phase, 3));
    figure.add(matter::lacquered, up(blob("122,58 | 140,68 147,79 140,90 122,100 |")), 0x2080f0);
    figure.add(matter::wood, up(blob("16,58 | 70,47 124,58 | 124,100 | 70,111 16,100 |")), down(47, 111, {0xf0b060, 0xb86828, 0x7c3c14}), [&](cairo_t* c) {
        for (double y = -21; y < 24; y += 10.5) drawn(up(curve({{16, 79 + y * .7}, {70, 79 + y}, {124, 79 + y * .7}})), {0x4c2008, .7}, 1.3)(c);
    });
    for (const double x : {26., 48., 94., 114.}) {
        const double half = 32 - std::pow(x - 70, 2) / 260;
        figure.add(matter::forged(metal::steel, 1.5), up(plate(x - 3, 79 - half, 6, 2 * half, 2)));
    }
    spokedWheel(figure, {40, 106}, 25, phase * pi);
    spokedWheel(figure, {112, 114}, 17, phase * pi);
    figure.outline({0x28140c, .95});
}

}  // namespace art::slot_zorvandel
