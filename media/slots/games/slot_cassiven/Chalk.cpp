/*
 * Draws a cube of billiard chalk that rocks in its paper while a puff of dust swells beside it.
 * The cube's faces, the paper and its print pass through one turning function, so they move as a
 * single body; the dust is placed apart from it.
 */
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_cassiven/Billiards.h"
#include "media/slots/games/slot_cassiven/Symbols.h"

namespace art::slot_cassiven {

void chalkCube(Figure& figure, double phase) {
    const auto placed = [&](const Shape& shape) { return turned(shape, {75, 70}, .08 + .14 * swing(phase, 2)); };
    const Matter chalk{.relief = Relief::bevelled, .edge = 3, .depth = .5, .ambient = .86, .diffuse = .4, .gloss = 0, .bump = 1.4};
    const Drawing grain = spots(420, {15, 0}, {135, 90}, .4, 1, {0xe0f8ff, .3});
    figure.add(chalk, placed(facet("25,35 75,58 75,84 25,60")), 0x2c98f0, grain);
    figure.add(chalk, placed(facet("125,35 75,58 75,84 125,60")), 0x1660c0, grain);
    figure.add(chalk, placed(facet("75,11 125,35 75,59 25,35")), 0x6cccff,
               all({painted(placed(oval({75, 35}, 25, 13)), down(22, 48, {0x0c50a8, 0x2c90e8, 0xb4ecff})), grain}));
    // The chalk's paper, printed with the maker's star.
    struct Side { double x; Colour paper, print; };
    for (Side side : {Side{23, 0xfff0c8, 0xd81c2c}, {127, 0xd8b888, 0x981424}}) {
        // Maps a paper side to the unit square: `u` goes from the outer edge to the middle one,
        // `v` downwards. On the left side (0, 0) is (23, 51) and (1, 1) is (75, 127). The right
        // side starts at 127 and so comes out mirrored.
        const auto on = [&](double u, double v) { return Point{lerp(side.x, 75, u), 51 + 24 * u + 52 * v}; };
        const auto band = [&](double top, double bottom) { return placed(facet({on(0, top), on(1, top), on(1, bottom), on(0, bottom)})); };
        Line mark;
        // Ten points alternate between radius .28 and .12, which makes a star with five tips,
        // slanted with the paper by `on`.
        for (int i = 0; i < 10; i++) {
            const Point p = dial(i * pi / 5, i % 2 ? .12 : .28);
            mark.push_back(on(.5 + p.x, .52 + p.y));
        }
        figure.add(matter::paper, band(0, 1), side.paper,
                   painted(together({band(.06, .17), band(.83, .94), placed(facet(mark))}), side.print));
    }
    figure.outline({0x081c44, .95});
    const double puff = pulse(phase);
    dust(figure, {114 + 6 * puff, 24 - 4 * puff}, 14 + 5 * puff, 0x8ad8ff);
}

}  // namespace art::slot_cassiven
