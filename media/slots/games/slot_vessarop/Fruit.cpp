/*
 * Draws the fruit parts that several pictures share: a crown, a split pomegranate, a pomegranate's
 * calyx and a drop of juice. The shapes are mostly written at a small fixed size around the
 * origin, then scaled, turned and moved into place. Shading is worked out separately in figure
 * units, so a change of placement has to be made in both.
 */
#include "media/slots/games/slot_vessarop/Fruit.h"

#include "media/parts/Gems.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"

namespace art::slot_vessarop {

// The crown is designed at width 40 with its foot at the origin, and tilts about that foot.
void crown(Figure& figure, Point foot, double width, double tilt) {
    const auto fitted = [&](const Shape& shape) {
        return turned(moved(scaled(shape, {0, 0}, width / 40, width / 40), foot), foot, tilt);
    };
    // Repeats the placement of fitted() for a single point, so that jewels land on the metal while
    // their own size follows the width. At width 80 and no tilt, the middle tip {0,-27} lies 54
    // above the foot. Change both helpers together.
    const auto at = [&](Point p) { return polar(foot, angleOf({0, 0}, p) + tilt, distance({0, 0}, p) * width / 40); };
    figure.add(matter::forged(metal::gold, 2.4),
               fitted(blob("-16,0 | -22,-20 | -14,-12 | -11,-24 | -5,-13 | 0,-27 | 5,-13 | 11,-24 | 14,-12 | 22,-20 | 16,0 | 0,2")));
    figure.add(matter::cast(metal::gold), fitted(wire("-16,-1 0,1.5 16,-1", 6)));
    for (Point tip : {Point{-22, -20}, {-11, -24}, {0, -27}, {11, -24}, {22, -20}}) pearl(figure, at(tip), width * .065);
    bead(figure, at({0, -7}), width * .09, 0xf01848);
    for (double side : {-10., 10.}) bead(figure, at({side, -6.5}), width * .06, 0x20c878);
}

// Rows of seeds like a honeycomb, in chambers of pale skin.
static void seedsIn(Figure& figure, const Shape& hollow, Point centre, double radius) {
    const double step = radius * .2;
    // The first pass lays rows -5, -3 to 5 and the second lays -4 to 4, half a column aside. Rows
    // within a pass are 1.72 steps apart and a seed is 1.16 high, so they stay clear; the second
    // pass then overlaps the first.
    for (int odd : {0, 1}) {
        std::vector<Shape> seeds, glints;
        for (int row = -5 + odd; row <= 5; row += 2)
            for (int column = -4; column <= 4; column++) {
                // The sine loosens the grid a little, yet depends on row and column alone, so the
                // seeds do not jitter between frames.
                const Point at = centre + Point{(column + odd * .5 + .12 * std::sin(row * 5. + column)) * step, row * step * .86};
                seeds.push_back(oval(at, step * .46, step * .58, column * .2));
                glints.push_back(disc(at + Point{-.16, -.22} * step, step * .11));
            }
        figure.add(matter::gem, clipped(hollow, painted(together(seeds), around(centre, radius, {0xff4a5c, 0xe00c38, 0x8a0424}))));
        figure.mark(clipped(hollow, painted(together(glints), {0xffffff, .85})));
    }
    // The walls go on after both passes, so they cover the seeds they cross.
    for (double angle : {-1.9, .1, 2.1})
        figure.mark(clipped(hollow, painted(strand({centre, polar(centre, angle + .2, radius * .4), polar(centre, angle, radius)},
                                                   radius * .09, radius * .04), 0xffe6b8)));
}

void splitPomegranate(Figure& figure, Point centre, double radius, double gape) {
    // Gape widens the tear sideways and leaves its height alone: at 1, the point at x .74 moves to
    // about .86, still inside the rind's 1.02.
    const Shape tear = scaled(blob(".06,-.72 | .26,-.5 .5,-.46 | .56,-.2 .74,.04 | .58,.3 .52,.56 | .26,.62 .02,.8 | -.2,.6 -.46,.5 | "
                                   "-.5,.22 -.64,-.04 | -.46,-.24 -.36,-.52 | -.14,-.54"), {0, 0}, 1 + .16 * gape, 1);
    const auto fitted = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, radius, radius), centre); };
    const Point top = centre + Point{-.4, -.5} * radius;
    figure.add(rind, fitted(blob("0,-.96 .62,-.8 1.02,-.2 .92,.5 .42,.92 0,.96 -.42,.92 -.92,.5 -1.02,-.2 -.62,-.8")),
               around(top, radius * 1.7, {0xff8a5c, 0xe8203c, 0xa00c30, 0x580420}),
               spots(160, centre - Point{radius, radius}, centre + Point{radius, radius}, .4, 1, {0xffd080, .3}));
    // The hollow is the same tear shrunk to .87, which leaves a pale rim of skin around the dark
    // inside.
    const Shape skin = fitted(tear), hollow = fitted(scaled(tear, {0, .1}, .87, .87));
    figure.add(pulp, skin, 0xffe2a8);
    figure.mark(hollow, 0x4a0214);
    seedsIn(figure, hollow, centre + Point{.04, .03} * radius, radius);
}

// A burst of 1 lifts the leaf tips by 5 while the calyx stays put. The calyx is drawn last to
// cover the leaves' roots.
void pomegranateTop(Figure& figure, double burst) {
    greenLeaf(figure, {84, 36}, {137, 20 - 5 * burst}, 10, summerGreen, -5);
    greenLeaf(figure, {66, 36}, {18, 26 - 5 * burst}, 8, summerGreen, 5);
    figure.add(rind, blob("62,36 | 63,24 54,10 | 66,16 | 68,5 | 75,15 | 83,5 | 85,16 | 96,10 | 87,24 88,36 |"), down(5, 36, {0xff9a50, 0xd81c38}));
}

void flyingDrop(Figure& figure, Point head, double angle, double size, Colour juice) {
    const Shape shape = moved(turned(scaled(blob("1,0 .4,.85 -.8,.6 -2.6,0 | -.8,-.6 .4,-.85"), {0, 0}, size, size), {0, 0}, angle), head);
    figure.add(matter::glass, shape, around(head - Point{.3, .3} * size, size * 2, {{0, mix(juice, white, .5)}, {.5, juice}, {1, juice * .8}}));
}

}  // namespace art::slot_vessarop
