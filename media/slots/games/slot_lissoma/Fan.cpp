/*
 * Draws a folding fan that opens and closes with the phase. The fan function turns the phase into
 * one opening angle, and sticks, silk, roses and guards place themselves from it around a common
 * pivot, so they stay in step. They are painted from back to front, and the outline goes on last,
 * around the finished fan.
 */
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_lissoma/Palette.h"
#include "media/slots/games/slot_lissoma/Symbols.h"

namespace art::slot_lissoma {

static const Point pivot{75, 106};
static const Colour teal = 0x18c4c0, deepTeal = 0x08607c;
static const int pleats = 16;
// These are distances from the pivot: the silk begins at 34 and ends at 84, and the sticks reach 6
// under it.
static const double silkFrom = 34, silkTo = 84;

static void sticks(Figure& figure, double open) {
    for (int i = 0; i <= pleats; i += 2) {
        // The fan is spread evenly about straight up. At an opening of 2 the outer sticks stand 1
        // radian to either side, and the one with i = 8 is upright. Sticks lie on every second
        // pleat edge.
        double angle = -pi / 2 + (double(i) / pleats - .5) * open;
        figure.add(
            matter::forged(metal::roseGold, 1.2),
            strand({polar(pivot, angle, -9), polar(pivot, angle, 20), polar(pivot, angle, silkFrom + 6)}, 4, 5.6));
    }
}

static void silk(Figure& figure, double open) {
    // Neighbouring pleats ask for the same edge, so no gap can open between them at any angle.
    auto edge = [&](double place) { return -pi / 2 + (place / pleats - .5) * open; };
    for (int i = 0; i < pleats; i++) {
        const double a = edge(i), b = edge(i + 1);
        const double fold = i & 1 ? .72 : 1.12;  // every other pleat faces away from the lamp
        Shape pleat = facet(
            {polar(pivot, a, silkFrom), polar(pivot, a, silkTo), polar(pivot, b, silkTo), polar(pivot, b, silkFrom)});
        Tones tone{{0, deepTeal * fold}, {.45, deepTeal * fold}, {.72, teal * fold}, {1, Colour(0xb8fff0) * fold}};
        figure.add({.relief = Relief::flat, .ambient = .85, .diffuse = .35, .gloss = .2, .rim = 0}, pleat,
                   around(pivot, silkTo, tone));
        // Lace: a white scallop at the end of each pleat.
        Point tip = polar(pivot, (a + b) / 2, silkTo);
        // The scallop follows the width of the pleat. At an opening of 2 a pleat covers .125
        // radians, or 10.5 along the rim, and the radius is 5.9, so the scallops just overlap;
        // they shrink as the fan closes.
        figure.add(matter::cloth, disc(tip, silkTo * (b - a) * .56));
        figure.mark(disc(polar(tip, (a + b) / 2, .8), silkTo * (b - a) * .2), 0x18788c);
    }
    for (double radius : {silkFrom + 1.5, silkTo - 3.5})
        figure.add(matter::cast(metal::roseGold),
                   drawn(Shape{[&](cairo_t* c) { cairo_arc(c, pivot.x, pivot.y, radius, edge(0), edge(pleats)); }},
                         white, 1.8));
}

static void paintedRoses(Figure& figure, double open) {
    struct Bloom {
        double place, away, radius;
        uint32_t colour;
    };
    // The place is a share of the opening, from -.5 to .5, so the roses draw together when the fan
    // closes but keep their size. The middle rose is last and covers its neighbours.
    const Bloom blooms[] = {{-.31, 61, 9.5, 0xfff0e4},
                            {.31, 61, 9.5, 0xfff0e4},
                            {-.15, 62, 12, 0xff86b4},
                            {.15, 62, 12, 0xff86b4},
                            {0, 60, 15, 0xe8284c}};
    // The leaves have a loop of their own before the roses, so that no leaf lies on a bloom.
    for (auto& bloom : blooms)
        for (double side : {-.09, .09}) {
            Point root = polar(pivot, -pi / 2 + bloom.place * open, bloom.away),
                  tip = polar(pivot, -pi / 2 + (bloom.place + side * bloom.radius * .1) * open,
                              bloom.away + (side > 0 ? 6 : -8));
            greenLeaf(figure, root, tip, bloom.radius * .34);
        }
    for (auto& bloom : blooms)
        rose(figure, polar(pivot, -pi / 2 + bloom.place * open, bloom.away), bloom.radius, bloom.colour,
             bloom.place * 3);
}

static void guardsAndTassel(Figure& figure, double open, double sway) {
    for (int side : {-1, 1}) {
        double angle = -pi / 2 + side * open / 2;
        figure.add(matter::forged(metal::roseGold, 2.4),
                   strand({polar(pivot, angle, -10), polar(pivot, angle, 40), polar(pivot, angle, silkTo + 2)}, 6, 9));
        bead(figure, polar(pivot, angle, silkTo - 4), 2.8, crimson);
    }
    for (int i = -3; i <= 3; i++) {
        // Only the lower points of the strings take the sway; their upper ends stay at the pivot,
        // where the heart is painted over them.
        double x = pivot.x + 5 * sway;
        figure.add(matter::silk,
                   strand({{pivot.x, pivot.y + 6}, {x + i * 1.2, pivot.y + 14}, {x + i * 2.3, 132}}, 2.4, 2.2),
                   i & 1 ? 0xffd0e4 : blushPink);
    }
    goldHeart(figure, pivot, 9);
}

void fan(Figure& figure, double phase) {
    figure.view({-3, 5}, 156);
    figure.light = candleLight();
    // The opening runs from 2 radians, when the pulse is 0, down to .9, when it is 1, so the fan
    // does not shut completely.
    const double open = 2.0 * (1 - .55 * pulse(phase, 2));
    sticks(figure, open);
    silk(figure, open);
    paintedRoses(figure, open);
    guardsAndTassel(figure, open, swing(phase, 2));
    figure.outline({0x082234, .95}, 1.1);
}

}  // namespace art::slot_lissoma
