/*
 * Draws small garden animals from flat shapes, each cut out of a material and laid over the last,
 * so that later parts cover the roots of earlier ones. The butterfly is a building block: it takes
 * its place, size, turn and wing opening from the caller and leaves the outline to it, so that it
 * can sit inside a larger picture. The other drawings take a phase, which moves their parts
 * through pulse and swing, and finish with one outline round the whole.
 */
#include "media/parts/Eyes.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_wendrasil/Symbols.h"

namespace art::slot_wendrasil {

void butterfly(Figure& figure, Point middle, double size, double turn, double open, Colour edge) {
    // Scaling comes first, about the body, so that narrowing the wings works across the
    // butterfly's own axis whatever its turn. The wings pass a negative width for one side, which
    // mirrors them, and an open value below 1 draws them in; the body keeps the width 1.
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

// A butterfly that has just come out of its cocoon on a twig, and dries its wings.
void chrysalis(Figure& figure, double phase) {
    const double sway = .06 * swing(phase, 2);
    // All of the cocoon turns about 34, 16, where it hangs from the twig. The butterfly adds the
    // same sway to its own turn, so the two rock together.
    const auto hung = [&](const Shape& shape) { return turned(shape, {34, 16}, sway); };
    figure.add(matter::wood, strand("2,22 34,14 76,18 148,6", 9, 5), 0x9c6030);
    greenLeaf(figure, {112, 12}, {146, 30}, 9, hothouse, 3);
    const Shape silk = hung(blob("34,16 | 48,26 57,48 56,74 46,96 34,110 | 22,96 12,74 11,48 20,26"));
    figure.add(matter::silk, silk, around(Point{26, 44}, 66, {0xf8ffd0, 0xb8e858, 0x509820, 0x285c18}), [&](cairo_t* c) {
        for (double y = 34; y < 108; y += 11) drawn(hung(curve({{8, y - 6}, {34, y + 5}, {60, y - 6}})), {0x2c6010, .6}, 2.2)(c);
    });
    // The hole through which the butterfly came out.
    figure.mark(hung(blob("44,40 | 55,48 57,66 50,88 | 46,74 50,62 42,54 |")), 0x24380c);
    butterfly(figure, {98, 66}, .66, .12 + sway, 1 - .45 * pulse(phase, 2), 0xff5cb8);
    nameplate(figure, "SCATTER", scatterViolet, metal::copper, {75, 119});
    figure.outline({0x34083c, .95});
}

void ladybird(Figure& figure, double phase) {
    greenLeaf(figure, {10, 122}, {142, 44}, 40, {0x58b838, 0xd0ff88}, 6);
    for (const char* leg : {"52,58 32,48 26,38", "46,80 26,80 18,86", "52,102 36,112 34,122"}) figure.addPair(matter::wax, strand(leg, 5, 3), 0x282030);
    figure.addPair(matter::wax, together({wire("68,24 60,12 51,9", 2.2), disc({50, 9}, 3.6)}), 0x282030);
    figure.add(matter::lacquered, together({oval({75, 38}, 25, 20), oval({75, 82}, 34, 38)}), 0x302838);
    // The cases turn about 75, 48, where they meet behind the head, so they open towards the tail.
    // The spots go through the same turn, or they would slide over the shell. The spot at 75, 56
    // sits on the seam and gets its other half from the mirrored case.
    const auto spread = [&](const Shape& shape) { return turned(shape, {75, 48}, .34 * pulse(phase, 2)); };
    figure.addPair(matter::lacquered, spread(blob("74.4,48 | 74.4,124 | 48,114 34,84 44,54")), around({62, 66}, 60, {0xff7858, 0xf01820, 0xa80818}),
                   painted(spread(together({disc({57, 66}, 7), disc({45, 90}, 7.4), disc({63, 102}, 6.4), disc({75, 56}, 7)})), 0x201828));
    for (const double x : {64., 86.})
        eyeIn(figure, {.centre = {x, 33}, .radius = 4.6, .bright = 0x58c8ff, .dark = 0x102860, .lid = 0x403848}, disc({x, 34}, 7.6));
    figure.outline({0x140c14, .95});
}

void snail(Figure& figure, double phase) {
    const double peek = 3 * swing(phase, 2);
    const Paint skin = down(40, 126, {0xfff0c0, 0xf0c078});
    figure.add(matter::wax, together({blob("30,50 46,60 50,92 90,102 144,120 | 96,127 40,126 20,108 14,66"),
                                      strand({{24, 58}, {16 + peek, 26}}, 7, 4), strand({{37, 58}, {42 - peek, 24}}, 7, 4)}), skin);
    for (const Point eye : {Point{16 + peek, 24}, {42 - peek, 22}})
        eyeIn(figure, {.centre = eye, .radius = 4.4, .bright = 0x68c848, .dark = 0x144818, .lid = 0xf0c078}, disc(eye, 8));
    figure.mark(drawn(curve("20,72 29,79 39,71"), 0x783020, 2));
    figure.smudge(disc({42, 77}, 4), {0xff6878, .7}, 1.4);
    Line spiral;
    // The last angle is 14.8, which gives a radius of about 42, just within the shell's 44. The
    // coils lie 17 units apart, 2.7 for each radian.
    for (double angle = 0; angle < 15; angle += .4) spiral.push_back(polar({93, 68}, angle + 1.3, 2 + angle * 2.7));
    figure.add(matter::lacquered, disc({91, 69}, 44), around({86, 60}, 52, {0xc8e8ff, 0x6888f8, 0x6830c8}),
               all({drawn(curve(spiral), 0xffc8f0, 8), drawn(curve(spiral), 0x301870, 2.8)}));
    figure.outline({0x1c1438, .95});
}

}  // namespace art::slot_wendrasil
