/*
 * Both paints run from light through body to deep; `lit` moves its centre .4 of `size` up and
 * left.
 */
#include "media/parts/Shades.h"

namespace art {

Paint across(Point from, Point to, const Hue& hue) { return along(from, to, {{0, hue.light}, {.45, hue.body}, {1, hue.deep}}); }

Paint lit(Point middle, double size, const Hue& hue) {
    return around(middle - Point{size, size} * .4, size * 1.5, {{0, hue.light}, {.5, hue.body}, {1, hue.deep}});
}

}  // namespace art
