/*
 * Paints an eye from back to front, with its measures derived from `half`, so it scales as a
 * whole. The strokes of the lid come first, then the ball, and last a dark line along the upper
 * lid. The ball has a layer of its own, so that the inner shadow follows its edge and not what was
 * painted before.
 */
#include "media/tables/cards/GreatEye.h"

#include "media/parts/Eyes.h"

namespace art {

void greatEye(cairo_t* c, Point at, double half, const Tones& iris, bool slit, Colour lid) {
    const Shape opening = almond(at + Point{-half, half * .06}, at + Point{half, -half * .06}, half * .5, half * .42);
    const double radius = half * .52;
    drawn(opening, lid * .3, half * .3)(c);
    drawn(moved(opening, {0, -half * .03}), lid, half * .17)(c);
    Layer ball(c, Area{at.x, at.y, 0, 0}.grown(half * 1.2));
    painted(opening, around(at, half, {{0, mix(toneAt(iris, .9), white, .4)}, {.6, toneAt(iris, .7)}, {1, toneAt(iris, 1) * .4}}))(ball);
    // The clip keeps the iris and a long slit pupil within the opening.
    clipped(opening, [&](cairo_t* c) {
        painted(disc(at, radius * 1.06), toneAt(iris, 1) * .3)(c);
        painted(disc(at, radius), around(at + Point{0, radius * .3}, radius * 1.1, iris))(c);
        // 46 steps of pi / 23 make one full turn. Odd strands are pale and reach .92 of the
        // radius, even ones are dark and reach .7.
        for (int i = 0; i < 46; i++)
            painted(strand({polar(at, i * pi / 23, radius * .26), polar(at, i * pi / 23, radius * (i % 2 ? .92 : .7))}, half * .022, half * .008),
                i % 2 ? Colour(0xffffff, .34) : Colour(0x3c1400, .34))(c);
        painted(slit ? leaf(at - Point{0, radius * 1.05}, at + Point{0, radius * 1.05}, radius * .24) : disc(at, radius * .42), 0x080408)(c);
    })(ball);
    innerShadow(ball, {0x0c0408, .85}, {0, half * .1}, half * .09);
    painted(oval(at - Point{radius * .42, radius * .5}, radius * .26, radius * .16, -.5), white)(ball);
    painted(disc(at + Point{radius * .4, radius * .42}, radius * .08), {0xffffff, .8})(ball);
    ball.put(c);
    drawn(curve({at + Point{-half, half * .06}, at + Point{-half * .45, -half * .4}, at + Point{half * .3, -half * .44}, at + Point{half, -half * .06}}),
        lid * .16, half * .1)(c);
}

}  // namespace art
