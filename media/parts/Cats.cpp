/*
 * Draws a cat's head from shapes laid out around 0, 0 in units of half its width. Ears come first,
 * so that the head covers their roots; then follow cheeks, eyes, mouth, nose and whiskers. Eyes,
 * mouth and whiskers come from shared helpers.
 */
#include "media/parts/Cats.h"

#include "media/parts/Cheering.h"
#include "media/parts/Folk.h"

namespace art {

void laughingCat(Figure& figure, const Cat& cat) {
    const double u = cat.size;
    const auto put = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, u, u), cat.middle); };
    for (const double side : {-1., 1.}) {
        // Mirrors the shape before it is moved, while the head's middle line is still at x = 0.
        const auto sided = [&](const Shape& shape) { return put(side < 0 ? shape : mirrored(shape, 0)); };
        figure.add(matter::fur, sided(blob("-.96,-.3 | -1.1,-1 -1.02,-1.5 | -.6,-1.3 -.16,-.82 |")), side < 0 ? cat.leftEar : cat.rightEar,
                   painted(sided(blob("-.84,-.5 | -.92,-1.1 -.88,-1.26 | -.6,-1.08 -.4,-.8 |")), 0xff98b0));
    }
    figure.add(matter::fur, put(blob("0,-.94 .66,-.82 1,-.24 1.04,.16 | 1.2,.3 1.02,.4 | 1.1,.56 .86,.6 .5,.82 0,.9 "
                                     "-.5,.82 -.86,.6 -1.1,.56 | -1.02,.4 -1.2,.3 | -1.04,.16 -1,-.24 -.66,-.82")),
               around(cat.middle - Point{.3, .5} * u, 1.7 * u, cat.coat), [&](cairo_t* c) {
                   // The pale muzzle is painted after the markings and covers them there. An empty
                   // `markings` must be skipped, since calling it would throw.
                   if (cat.markings) cat.markings(cat.middle, u, c);
                   painted(put(together({oval({-.24, .36}, .36, .28), oval({.24, .36}, .36, .28)})), {0xfffaf4, .9})(c);
               });
    for (const double side : {-1., 1.}) {
        figure.smudge(put(oval({side * .72, .24}, .17, .11)), {0xff6070, .5}, u * .05);
        // A wink has no steps between: above .5 the right eye becomes a closed arc, up to .5 it
        // stays fully open.
        if (cat.blissful || (side > 0 && cat.winks > .5)) figure.mark(drawn(put(curve({{side * .24, -.08}, {side * .47, -.34}, {side * .72, -.08}})),
                0x48202c, u * .085));
        else livelyEye(figure, cat.middle + Point{side * .46, -.16} * u, u * .27, cat.iris, mix(toneAt(cat.coat, .6), 0xa06050, .3), {.2, -.05}, .08);
    }
    laughingMouth(figure, cat.middle + Point{0, .42} * u, u * .3, .8);
    figure.add(matter::wax, put(blob("-.13,.14 | 0,.1 .13,.14 | 0,.3")), 0xf87090);
    whiskers(figure, cat.middle + Point{0, .2} * u, u * 1.25, 0xfff4ec);
}

}  // namespace art
