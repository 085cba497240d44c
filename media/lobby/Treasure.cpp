/*
 * Paints a heap of coins row by row from the top down, so that lower coins cover higher ones, with
 * a cut stone after every 17th coin. The heap is built on a layer, darkened away from a lamp at
 * the upper left and put on the canvas over a warm glow. The glints come last, straight on the
 * canvas, so the darkening doesn't reach them. One `Dice` seeded from the heap feeds all of this,
 * so an added or dropped draw shifts every later one.
 */
#include "media/lobby/Treasure.h"

#include "media/lobby/Coin.h"

namespace lobby {

using namespace art;

namespace {

// A stone with an eight-cornered table.
void cutStone(cairo_t* c, P at, double size, uint32_t colour) {
    Picture p(size * 3, size * 3);
    P middle{size * 1.5, size * 1.5};
    auto corner = [&](int i, double distance) {
        // Corner 8 falls on corner 0 again, a full turn later, so the last facet closes the ring
        // without a modulo.
        double a = (i + .5) * PI / 4 + .2;
        return P{middle.x + distance * size * cos(a), middle.y + distance * size * .8 * sin(a)};
    };
    C body = hex(colour);
    p.flat([&](cairo_t* c) {
        for (int i = 0; i < 8; i++) {
            double light = .5 + .5 * std::cos((i + 1) * PI / 4 + 2.4);  // brightest where it looks at the lamp
            C shade = mix(mul(body, .4), mix(body, hex(0xffffff), .6), light);
            fill(c, facet({corner(i, 1), corner(i + 1, 1), corner(i + 1, .56), corner(i, .56)}), plain(shade));
        }
        Run table;
        for (int i = 0; i < 8; i++) table.push_back(corner(i, .56));
        fill(c, facet(table), along(corner(5, .6), corner(1, .6), {0xffffff, colour, colour}));
    });
    place(c, p.finished(mul(body, .15), 1), {at.x - middle.x, at.y - middle.y}, 3);
}

// How far below the top the heap begins at a distance from its middle.
double slope(const Heap& heap, double x) {
    // This is 0 in the middle and the full height at `halfWidth`, which must not be 0. Half way
    // out it is about .31 of the height, so the top is round and the sides are steep.
    return heap.height * std::pow(std::abs(x) / heap.halfWidth, 1.7);
}

void shade(Layer& l, const Heap& heap) {
    cairo_save(l.c);
    cairo_set_operator(l.c, CAIRO_OPERATOR_ATOP);
    P lamp{heap.top.x - heap.halfWidth * .35, heap.top.y - 10};
    double reach = heap.halfWidth * 1.5;
    rad(l.c, lamp.x, lamp.y, 0, reach, {{0, hex(0x1a0640, 0)}, {.35, hex(0x1a0640, .12)}, {1, hex(0x12042c, .82)}});
    cairo_paint(l.c);
    cairo_restore(l.c);
}

void glints(cairo_t* c, const Heap& heap, Dice& dice) {
    for (int i = 0; i < 9; i++) {
        double x = dice.between(-.7, .7) * heap.halfWidth;
        P at{heap.top.x + x, heap.top.y + slope(heap, x) + dice.between(8, 60)};
        double size = dice.between(5, 11);
        added(c, [&](cairo_t* c) {
            fill(c, disc(at, size), fading(at, size, hex(0xfff0b0, .8)));
            fill(c, spark(at, 4, size * 1.5, size * .12), plain(0xffffff));
        });
    }
}

}  // namespace

void treasure(cairo_t* c, const Heap& heap) {
    Dice dice(heap.seed);
    Layer l(heap.top.x - heap.halfWidth - 50, heap.top.y - 50, 2 * heap.halfWidth + 100, heap.height + 100);
    const uint32_t stones[] = {0xe8203c, 0x1fb45a, 0x2a7af0, 0xc03af0};
    const double row = 12, radius = 25;
    int laid = 0;
    for (double y = 0; y < heap.height; y += row) {
        for (double x = -heap.halfWidth; x < heap.halfWidth; x += radius * 1.15) {
            P at{heap.top.x + x + dice.between(-12, 12), heap.top.y + y + dice.between(-6, 6)};
            // Skips places more than 4 above the heap's edge, which gives the heap its outline.
            if (slope(heap, at.x - heap.top.x) > y + 4) continue;
            bool upright = dice.between(0, 1) < .16;
            double tilt = upright ? dice.between(.3, .7) : dice.between(.95, 1.22);
            double size = radius * dice.between(.9, 1.12);
            cairo_set_operator(l.c, CAIRO_OPERATOR_ATOP);  // its shadow falls on the heap only
            fill(l.c, oval({at.x + 2, at.y + 8}, size * 1.1, size * .7), plain(0x1a0620, .42));
            cairo_set_operator(l.c, CAIRO_OPERATOR_OVER);
            starCoin(l.c, at, size, {tilt, PI / 2 + dice.between(-.6, .6), dice.between(-.5, .5)});
            // `laid` counts only the coins drawn, not the places skipped. The 17th coin brings
            // stone 17 / 17 % 4 = 1, the green one, and the 68th brings stone 0.
            if (++laid % 17 == 0) cutStone(l.c, {at.x + 10, at.y - 4}, dice.between(11, 16), stones[laid / 17 % 4]);
        }
    }
    shade(l, heap);
    shadow(c, l, hex(0xffb84a, .35), 0, -4, 20);
    l.put(c);
    glints(c, heap, dice);
}

}  // namespace lobby
