/*
 * Checks that a kept drawing gives the same pixels as drawing afresh when the caller's
 * antialiasing changes between calls, and that it is redrawn only then.
 */
#include "media/paint/Lasting.h"

#include <gtest/gtest.h>

#include <algorithm>

namespace art {
namespace {

Layer drawnBy(const Worded& drawing, cairo_antialias_t edges) {
    Layer sheet({0, 0, 20, 20}, 1);
    cairo_set_antialias(sheet, edges);
    drawing(sheet, "eng");
    return sheet;
}

TEST(Lasting, LooksLikeTheDrawingWhoeverWantedItBefore) {
    int drawn = 0;
    const Worded disc = [&](cairo_t* c, std::string_view) {
        ++drawn;
        cairo_arc(c, 10, 10, 7, 0, 6.3);
        cairo_fill(c);
    };
    const Worded kept = lasting(disc);
    for (const auto edges : {CAIRO_ANTIALIAS_NONE, CAIRO_ANTIALIAS_BEST, CAIRO_ANTIALIAS_BEST}) {
        const Layer wanted = drawnBy(disc, edges), given = drawnBy(kept, edges);
        for (int y = 0; y < wanted.rows(); ++y)
            EXPECT_TRUE(std::equal(wanted.row(y), wanted.row(y) + wanted.columns(), given.row(y))) << edges << " " << y;
    }
    // Direct drawing runs three times. The kept one runs for NONE and the first BEST, and the
    // second BEST reuses its pixels.
    EXPECT_EQ(drawn, 3 + 2);  // the last one was kept
}

}  // namespace
}  // namespace art
