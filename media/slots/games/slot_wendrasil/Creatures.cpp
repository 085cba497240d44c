#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_wendrasil/Symbols.h"

namespace art::slot_wendrasil {

void butterfly(Figure& figure, Point middle, double size, double turn, double open, Colour edge) {
    const auto laid = [&](const Shape& shape, double wide = 1) { return moved(turned(scaled(shape, {0, 0}, size * wide, size), {0, 0}, turn), middle); };
    for (const char* outline : {"2,2 | 34,0 52,14 48,38 30,52 12,36", "2,0 | 14,-28 42,-48 64,-48 66,-26 52,0 26,6"})
        for (const double side : {-open, open}) {
            const Shape wing = laid(blob(outline), side);
            figure.add(matter::glass, wing, around(middle, 70 * size, {0xffffff, 0xb8f0f8, 0xd8c0ff}), [&](cairo_t* c) {
                for (double angle = -1.05; angle < 1.4; angle += .3)
                    drawn(laid(curve({{0, 0}, polar({0, 0}, angle - .08, 36), polar({0, 0}, angle, 80)}), side), alpha(edge * .35, .8), 1.3 * size)(c);
                all({drawn(wing, edge * .3, 12 * size), drawn(wing, edge, 9 * size), painted(laid(leaf({42, -47}, {63, -20}, 4.4), side), white)})(c);
            });
        }
    const Shape feeler = together({wire("1,-20 7,-36 16,-46", 1.8), disc({17, -47}, 2.8)});
    figure.add(matter::wax, laid(together({feeler, mirrored(feeler, 0), disc({0, -17}, 6), oval({0, -3}, 6.4, 11), strand("0,2 0,36", 9, 4)})), 0x503058);
}

void glasswing(Figure& figure, double phase) {
    butterfly(figure, {75, 66}, 1.04, 0, 1 - .55 * pulse(phase, 2), 0xff6830);
    figure.outline({0x280c20, .95});
}

// It has just left its cocoon, which hangs from a twig, and dries its wings.
void chrysalis(Figure& figure, double phase) {
    const double sway = .06 * swing(phase, 2);
    const auto hung = [&](const Shape& shape) { return turned(shape, {34, 16}, sway); };
    figure.add(matter::wood, strand("2,22 34,14 76,18 148,6", 9, 5), 0x9c6030);
    greenLeaf(figure, {112, 12}, {146, 30}, 9, hothouse, 3);
    const Shape silk = hung(blob("34,16 | 48,26 57,48 56,74 46,96 34,110 | 22,96 12,74 11,48 20,26"));
    figure.add(matter::silk, silk, around(Point{26, 44}, 66, {0xf8ffd0, 0xb8e858, 0x509820, 0x285c18}), [&](cairo_t* c) {
        for (double y = 34; y < 108; y += 11) drawn(hung(curve({{8, y - 6}, {34, y + 5}, {60, y - 6}})), {0x2c6010, .6}, 2.2)(c);
    });
    figure.mark(hung(blob("44,40 | 55,48 57,66 50,88 | 46,74 50,62 42,54 |")), 0x24380c);  // where it came out
    butterfly(figure, {98, 66}, .66, .12 + sway, 1 - .45 * pulse(phase, 2), 0xff5cb8);
    nameplate(figure, "SCATTER", scatterViolet, metal::copper, {75, 119});
    figure.outline({0x34083c, .95});
}

}  // namespace art::slot_wendrasil
