/*
 * Draws two swans facing each other on a pool, with a gold heart between them. The phase becomes a
 * nod, a lift of the wings and a closing of the eyes, which both birds share, so they move alike.
 * Shapes are written in the left swan's coordinates and flipped by Side for the right one. Both
 * bodies come before both necks, so neither body can cover a neck. Only the left swan wears a
 * crown.
 */
#include "media/parts/Eyes.h"
#include "media/parts/Motion.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_lissoma/Palette.h"
#include "media/slots/games/slot_lissoma/Symbols.h"

namespace art::slot_lissoma {

static const Colour snow = 0xffffff, shade = 0xd4c0f0;

// One swan with its surroundings. Everything is drawn for the left swan; the other one is its mirror image.
struct Side {
    bool right;
    // Shapes and points have to flip about the same line, x 75, or the parts of the right swan
    // would drift apart. The eye at 65.4, for example, goes to 84.6. Flip either the points or the
    // finished shape, since doing both brings it back to the left.
    Shape operator()(const Shape& shape) const { return right ? mirrored(shape) : shape; }
    Point operator()(Point at) const { return right ? Point{150 - at.x, at.y} : at; }
};

static void body(Figure& figure, Side side, double lift) {
    Shape trunk = blob("70,90 73,102 62,116 38,120 16,112 3,94 | 18,95 34,86 54,82");
    figure.add(matter::feather, side(trunk), down(82, 120, {{0, snow}, {.6, 0xf4ecff}, {1, shade}}));
    const Colour rows[] = {0xdcc8f4, 0xf0e6ff, snow};
    for (int row = 0; row < 3; row++)
        for (int i = 0; i < 5; i++) {
            // An angle just above pi points left and slightly up. Along a row each feather turns
            // .21 further up and is 4.5 shorter. Each later row is 12 shorter and lies over the
            // one before, so lengths run from 52 down to 10. A lift of 1 raises the wing by .22.
            double angle = pi + .12 + i * .21 + lift * .22 - row * .05, length = 52 - row * 12 - i * 4.5;
            Point root{58, 98}, tip = polar(root, angle, length);
            feather(figure, {side(root), side(tip), 6.6, mix(rows[row], shade, .35), rows[row]});
        }
}

static Line neckLine(double nod) {
    // Only the last two points take the nod, so the neck bends near the head while its base stays
    // on the trunk.
    return {{64, 102}, {46, 82}, {29, 60}, {27, 36}, {42, 19}, {59, 21 + nod}, {67, 35 + nod}};
}

static void neckAndHead(Figure& figure, Side side, double nod, double closed) {
    Line line = neckLine(nod);
    for (Point& at : line) at = side(at);
    figure.add(matter::fur, strand(line, 21, 11), down(16, 102, {{0, snow}, {.6, snow}, {1, 0xe8dcff}}));
    // Beak, head, mask and eye all add the same nod as the end of the neck, so they move as one
    // piece. The beak comes before the head, which covers its base.
    Shape beak = blob({{65, 43 + nod}, {72, 41 + nod}, {74.4, 52 + nod}, {73.6, 60 + nod, corner}, {68, 55 + nod}});
    figure.add(matter::horn, side(beak), down(40, 60, {{0, 0xff9a2c}, {1, 0xe04a10}}));
    Shape head = blob({{58, 26 + nod},
                       {67, 25 + nod},
                       {73, 33 + nod},
                       {73.4, 43 + nod},
                       {67, 48 + nod},
                       {59, 42 + nod},
                       {55, 33 + nod}});
    figure.add(matter::fur, side(head), down(24, 48, {{0, snow}, {1, 0xf4ecff}}));
    Shape mask = blob({{69, 36 + nod}, {73.6, 38 + nod}, {73.8, 46 + nod}, {67, 48 + nod, corner}, {66, 42 + nod}});
    figure.mark(side(mask), 0x1c1024);
    roundEye(figure, {.centre = side(Point{65.4, 36 + nod}),
                      .radius = 3,
                      .bright = 0x6a4ac0,
                      .dark = 0x1c0c3a,
                      .lid = snow,
                      .rim = 0x1c1024,
                      .rimWidth = .8,
                      .closed = closed});
}

static void crown(Figure& figure, Point at) {
    Shape shape = facet({{at.x - 7, at.y},
                         {at.x - 8.6, at.y - 9},
                         {at.x - 3.6, at.y - 5},
                         {at.x, at.y - 12},
                         {at.x + 3.6, at.y - 5},
                         {at.x + 8.6, at.y - 9},
                         {at.x + 7, at.y}});
    figure.add(matter::forged(metal::roseGold, 1.6), shape, snow);
    for (Point tip : {Point{at.x - 8.6, at.y - 9.6}, {at.x, at.y - 12.6}, {at.x + 8.6, at.y - 9.6}})
        bead(figure, tip, 1.8, crimson);
}

// A round pool with rings running outwards.
static void pool(Figure& figure, double phase) {
    const Point middle{75, 119};
    Drawing rings = [&](cairo_t* c) {
        for (int i = 0; i < 4; i++) {
            // The rings are a quarter of a trip apart. The factor 2 has to stay whole, so that
            // phase 1 looks like phase 0 and the loop has no jump.
            double t = std::fmod(phase * 2 + i / 4. + .1, 1);
            drawn(oval(middle, 70 * t, 10 * t), {0xf4e8ff, .8 * (1 - t * .6)}, 1.1)(c);
        }
    };
    figure.add(matter::glass, oval(middle, 71, 10.5), down(108, 130, {{0, 0x6a4ae0}, {.5, 0x9a78f8}, {1, 0x3a1c98}}),
               rings);
}

void swans(Figure& figure, double phase) {
    figure.view({0, 2}, 150);
    figure.light = candleLight();
    const double nod = 2.4 * pulse(phase, 2), lift = pulse(phase, 2), closed = moment(phase, .5, .4);
    pool(figure, phase);
    for (bool right : {false, true}) body(figure, {right}, lift);
    for (bool right : {false, true}) neckAndHead(figure, {right}, nod, closed);
    // The crown is placed separately from the head, so it needs the same nod to stay on it.
    crown(figure, {57, 22 + nod});
    goldHeart(figure, {75, 78}, 11 * (1 + .12 * pulse(phase, 4)));
    figure.outline({0x1e0a3c, .95}, 1.1);
}

}  // namespace art::slot_lissoma
