/*
 * Checks that a cached drawing matches a direct one pixel for pixel, even if the canvas that
 * triggers it has antialiasing off.
 */
#include "media/paint/cachedDrawing.h"

#include <gtest/gtest.h>

#include <algorithm>

namespace art {
namespace {

Layer drawnBy(const Drawing& drawing, cairo_antialias_t edges) {
    Layer sheet({0, 0, 20, 20}, 1);
    cairo_set_antialias(sheet, edges);
    drawing(sheet);
    return sheet;
}

TEST(CachedDrawing, LooksTheSameAfterAPictureWithOtherAntialiasing) {
    int drawn = 0;
    const Drawing disc = [&](cairo_t* c) {
        ++drawn;
        cairo_arc(c, 10, 10, 7, 0, 6.3);
        cairo_fill(c);
    };
    const Layer wanted = drawnBy(disc, CAIRO_ANTIALIAS_BEST);
    const Drawing cached = cachedDrawing(disc);
    // The canvas without antialiasing comes first because it triggers the drawing; if its setting
    // reached the kept pixels, both rounds would differ from `wanted`.
    for (const auto edges : {CAIRO_ANTIALIAS_NONE, CAIRO_ANTIALIAS_BEST}) {
        const Layer given = drawnBy(cached, edges);
        for (int y = 0; y < wanted.rows(); ++y)
            EXPECT_TRUE(std::equal(wanted.row(y), wanted.row(y) + wanted.columns(), given.row(y))) << edges << " " << y;
    }
    // One direct drawing for `wanted`, and one shared by both cached rounds.
    EXPECT_EQ(drawn, 1 + 1);
}

}  // namespace
}  // namespace art
