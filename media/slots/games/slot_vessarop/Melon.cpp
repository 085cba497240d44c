/*
 * Draws a melon slice that rocks about a fixed point while drops of juice leap from it. The slice
 * is a stack of half discs around one hub, and its outlines, stripes and seeds go through the same
 * turn so that they rock as one piece.
 */
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_vessarop/Fruit.h"
#include "media/slots/games/slot_vessarop/Symbols.h"

namespace art::slot_vessarop {

void melonSlice(Figure& figure, double phase) {
    const Point hub{73, 48};
    const double rock = -.27 + .14 * swing(phase, 2);
    const auto placed = [&](const Shape& shape) { return turned(shape, {75, 66}, rock); };
    const auto half = [&](double radius) {
        Line edge;
        // Thirteen points run from angle 0 to pi, the lower half since y grows downwards. The
        // first and last are marked as corners, which keeps the cut edge straight and its ends
        // sharp.
        for (int i = 0; i <= 12; i++) edge.push_back({polar(hub, i * pi / 12, radius), i % 12 == 0});
        return blob(edge);
    };
    // The slice's thickness shows above and below.
    figure.add(rind, placed(moved(half(66), {3, 8})), 0x1c9a34, [&](cairo_t* c) {
        for (double a = .12; a < pi; a += .24)
            drawn(placed(curve({polar(hub, a, 60), polar(hub, a + .05, 68), polar(hub, a - .02, 80)})), 0x064a20, 6)(c);
    });
    // The widths follow the half discs below: 7 to 139 is the hub's x of 73 plus and minus 66, so
    // a change of radius needs a change here.
    figure.add(pulp, placed(facet("7,49 17,38 133,38 139,49")), 0x2aa83c,
               all({painted(placed(facet("12,49 21,38 129,38 134,49")), 0xe8f8c0), painted(placed(facet("18,49 26,38 124,38 128,49")), 0xff8088)}));
    // Painted from large to small, so the radii 66, 62, 59 and 55 leave thin rings of rind and
    // pith around the red.
    figure.add(pulp, placed(half(66)), 0x28a83a,
               all({painted(placed(half(62)), 0xb8ec78), painted(placed(half(59)), 0xf8ffe0),
                    painted(placed(half(55)), around({70, 50}, 58, {{0, 0xff5a6a}, {.6, 0xf4203e}, {.88, 0xf83850}, {1, 0xff9a94}}),
                            spots(260, {10, 20}, {140, 110}, .5, 1.3, {0xffc0c0, .3}))}));
    struct Row { double radius; int seeds; };
    for (Row row : {Row{40, 7}, {23, 4}})
        for (int i = 0; i < row.seeds; i++) {
            // Spreads the seeds evenly but keeps .15 radians clear of either end of the cut; the
            // row of four runs from about .51 to 2.64.
            const double a = (i + .5) * (pi - .3) / row.seeds + .15;
            figure.add(matter::lacquered, placed(moved(turned(blob("-5.5,0 | 1,-3 4.5,0 1,3"), {0, 0}, a), polar(hub, a, row.radius))), 0x2a0c14);
        }
    for (double angle : {-2.2, -1.7, -1.1})
        if (const double out = pulse(phase); out > .05) flyingDrop(figure, polar({70, 52}, angle, 22 + 22 * out), angle, 4.4 * out, 0xff3c58);
    figure.outline({0x062a14, .95});
}

}  // namespace art::slot_vessarop
