/*
 * Paints a folding fan that partly closes and opens again with the phase. A single angle, the full
 * spread in radians, goes to each stage, so sticks, silk, roses and guards close together around
 * the pivot. The stages must keep their order: the silk hides the ends of the sticks, the roses
 * lie on the silk, and the guards cover its two outer edges. The tassel alone follows a separate
 * swing.
 */
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/lissoma/Palette.h"
#include "media/slots/lissoma/Symbols.h"

namespace art::lissoma {

static const P pivot{75, 106};
static const C teal = hex(0x18c4c0), deepTeal = hex(0x08607c), white = hex(0xffffff);
static const int pleats = 16;
static const double silkFrom = 34, silkTo = 84;

static void sticks(Figure& figure, double open) {
    // Steps of two put a stick on every other fold, nine in all. `pleats` has to stay even for the
    // last one to land on the outer edge.
    for (int i = 0; i <= pleats; i += 2) {
        double angle = -PI / 2 + (double(i) / pleats - .5) * open;
        figure.part(matter::metal(ROSE_GOLD, 1.2),
            painted(strand({polar(pivot, angle, -9), polar(pivot, angle, 20), polar(pivot, angle, silkFrom + 6)}, 4, 5.6), plain(white)));
    }
}

static void silk(Figure& figure, double open) {
    auto edge = [&](double place) { return -PI / 2 + (place / pleats - .5) * open; };
    for (int i = 0; i < pleats; i++) {
        const double a = edge(i), b = edge(i + 1);
        const double fold = i & 1 ? .72 : 1.12;  // every other pleat looks away from the lamp
        Shape pleat = facet({polar(pivot, a, silkFrom), polar(pivot, a, silkTo), polar(pivot, b, silkTo), polar(pivot, b, silkFrom)});
        // The gradient is measured from the pivot, not from the inner edge of the silk. The silk
        // begins at 34 / 84, about .40, so the stops before that are never seen.
        Stops tone{{0, mul(deepTeal, fold)}, {.45, mul(deepTeal, fold)}, {.72, mul(teal, fold)}, {1, mul(hex(0xb8fff0), fold)}};
        figure.part({.body = Body::Flat, .amb = .85, .dif = .35, .spec = .2, .rim = 0}, painted(pleat, around(pivot, silkTo, tone)));
        // Lace: a white scallop at the end of each pleat.
        P tip = polar(pivot, (a + b) / 2, silkTo);
        // The radius follows the width of the pleat. At a spread of 2 a pleat is 10.5 wide at its
        // end and the disc has radius 5.88, a little over half, so neighbouring scallops overlap
        // at any spread.
        figure.part(matter::cloth(), painted(disc(tip, silkTo * (b - a) * .56), plain(white)));
        figure.flat(painted(disc(polar(tip, (a + b) / 2, .8), silkTo * (b - a) * .2), plain(hex(0x18788c))));
    }
    for (double radius : {silkFrom + 1.5, silkTo - 3.5})
        figure.part(matter::metal(ROSE_GOLD),
            drawn([&](cairo_t* c) { cairo_arc(c, pivot.x, pivot.y, radius, edge(0), edge(pleats)); }, white, 1.8));
}

static void paintedRoses(Figure& figure, double open) {
    struct Bloom {
        double place, away, radius;
        uint32_t colour;
    };
    // `place` is a share of the spread and `away` a distance from the pivot, so the roses keep
    // their spot on the silk as the fan closes. Their radius does not shrink, and they move closer
    // together.
    const Bloom blooms[] = {
        {-.31, 61, 9.5, 0xfff0e4}, {.31, 61, 9.5, 0xfff0e4}, {-.15, 62, 12, 0xff86b4}, {.15, 62, 12, 0xff86b4}, {0, 60, 15, 0xe8284c}};
    for (auto& bloom : blooms)
        for (double side : {-.09, .09}) {
            P root = polar(pivot, -PI / 2 + bloom.place * open, bloom.away),
              tip = polar(pivot, -PI / 2 + (bloom.place + side * bloom.radius * .1) * open, bloom.away + (side > 0 ? 6 : -8));
            greenLeaf(figure, root, tip, bloom.radius * .34);
        }
    for (auto& bloom : blooms)
        rose(figure, polar(pivot, -PI / 2 + bloom.place * open, bloom.away), bloom.radius, hex(bloom.colour), bloom.place * 3);
}

static void guardsAndTassel(Figure& figure, double open, double sway) {
    for (int side : {-1, 1}) {
        double angle = -PI / 2 + side * open / 2;
        figure.part(matter::metal(ROSE_GOLD, 2.4),
            painted(strand({polar(pivot, angle, -10), polar(pivot, angle, 40), polar(pivot, angle, silkTo + 2)}, 6, 9), plain(white)));
        bead(figure, polar(pivot, angle, silkTo - 4), 2.8, crimson);
    }
    for (int i = -3; i <= 3; i++) {
        // Sway shifts the middle and lower points of the threads but not their root, so the tassel
        // swings while hanging from the pivot.
        double x = pivot.x + 5 * sway;
        figure.part(matter::silk(),
            painted(strand({{pivot.x, pivot.y + 6}, {x + i * 1.2, pivot.y + 14}, {x + i * 2.3, 132}}, 2.4, 2.2),
                plain(i & 1 ? hex(0xffd0e4) : blushPink)));
    }
    // Comes last to cover the spot where sticks, guards and threads meet.
    goldHeart(figure, pivot, 9);
}

Layer fan(double scale, double phase) {
    Figure figure = cellFigure(scale, {-3, 5, 156});
    figure.li = candleLight();
    // At pulse 0 the spread is 2 radians, at pulse 1 it is .9. It does not reach 0 there, so the
    // pleats keep some width.
    const double open = 2.0 * (1 - .55 * pulse(phase, 2));
    sticks(figure, open);
    silk(figure, open);
    paintedRoses(figure, open);
    guardsAndTassel(figure, open, swing(phase, 2));
    figure.outline(hex(0x082234, .95), 1.1);
    backToCell(figure);
    return std::move(figure.acc);
}

}  // namespace art::lissoma
