/*
 * Composes charms from overlapping shapes, back to front. The ingot and the coin's signs are
 * designed around 0,0 for a half width or radius of 1, and `laid` brings them to size before
 * moving them to `middle`.
 */
#include "media/parts/Treasure.h"

namespace art {

void ingot(Figure& figure, Point middle, double halfWidth, const Tones& metal) {
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, halfWidth, halfWidth), middle); };
    figure.add(matter::cast(metal), laid(blob("-1,-.34 | -.5,-.3 0,-.2 .5,-.3 1,-.34 | .6,.1 -.6,.1")), 0xc0c0c0);
    figure.add(matter::cast(metal), laid(oval({0, -.16}, .42, .42)));
    // The front of the boat hides the lower part of the dome. Its upper edge runs through the same
    // points as the wire below, which forms the rim.
    figure.add(matter::cast(metal), laid(blob("-1,-.34 | -.56,-.06 0,.06 .56,-.06 1,-.34 | .8,.14 .5,.5 0,.56 -.5,.5 -.8,.14")));
    figure.add(matter::cast(metal), laid(wire("-.98,-.33 -.56,-.06 0,.06 .56,-.06 .98,-.33", .09)));
}

void holedCoin(Figure& figure, Point middle, double radius, const Tones& metal, double turn) {
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, radius, radius), {0, 0}, turn), middle); };
    figure.add(matter::forged(metal, radius * .14), disc(middle, radius));
    figure.mark(disc(middle, radius * .8), alpha(toneAt(metal, .2), .4));
    std::vector<Shape> signs{plate(-.3, -.3, .6, .6, .04)};
    // One sign, turned by quarter circles, fills the four sides between the square and the rim.
    for (int i = 0; i < 4; i++)
        signs.push_back(turned(together({plate(-.17, -.68, .34, .08), plate(-.13, -.5, .26, .08), plate(-.04, -.72, .08, .34)}), {0, 0}, i * pi / 2));
    figure.add(matter::forged(metal, radius * .05), laid(together(signs)));
    // The hole is painted, not cut, so the background does not show through. It is .4 wide on a
    // plate of .6, which leaves a border of .1.
    figure.mark(laid(plate(-.2, -.2, .4, .4)), toneAt(metal, 0));
}

void silkTassel(Figure& figure, Point top, double length, Colour silk, double sway) {
    // A length of 50 gives a skirt 10 wide at the top and 20 at the bottom. `sway` moves the lower
    // end alone, and the gold knot covers the upper edge.
    const double half = length * .2;
    const Point end = top + Point{sway, length};
    figure.add(matter::silk, facet({top - Point{half * .5, 0}, top + Point{half * .5, 0}, end + Point{half, 0}, end - Point{half, 0}}), silk, [&](cairo_t* c) {
        for (const double x : {-.5, 0., .5}) drawn(curve({top, end + Point{half * x, 0}}), alpha(silk * .4, .6), length * .035)(c);
    });
    figure.add(matter::cast(metal::gold), oval(top, half * .8, half * .7));
}

}  // namespace art
