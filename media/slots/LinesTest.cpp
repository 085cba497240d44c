/*
 * Draws the pay line pictures of the slot games and checks that the ink stays in the cells the
 * line pays. Pictures come from the gallery that addLines fills, so payLine and lineShape are
 * tested together. Each is sampled in one pixel column per reel, at the cell's middle.
 */
#include <gtest/gtest.h>

#include "media/slots/sketches.h"

namespace art {

namespace {

// The first and the last row in which a column of the picture isn't transparent, in the picture's units.
std::pair<double, double> inkAt(const Layer& picture, int column) {
    // fadeAtSymbols leaves .16 of an opaque line at a cell's middle, an alpha of about 41 of 255,
    // so the limit of 32 still counts it as ink.
    int first = picture.rows(), last = -1;
    for (int y = 0; y < picture.rows(); y++)
        if (picture.row(y)[column] >> 24 > 32) first = std::min(first, y), last = y;
    return {first, last};
}

TEST(SlotLines, RunThroughTheCellsThatTheyPay) {
    for (const slots::SlotSpec* record : slots::all()) {
        const slots::SlotSpec& spec = *record;
        const std::string_view id = spec.id;
        if (spec.lines.picture.empty()) continue;
        Gallery gallery;
        addLines(gallery, {spec, lookFor(spec)});
        for (int line = 1; line <= spec.lines.count; line++) {
            SCOPED_TRACE(testing::Message() << id << ", line " << line);
            const ::Area place = slots::linePlace(spec, line);
            const Layer picture({0, 0, place.width, place.height}, 1);
            gallery.find(numbered(spec.lines.picture, line))->draw(picture, {{place.width, place.height}});
            for (std::size_t column = 0; column < shapeOf(spec, line).size(); column++) {
                const slots::ReelSpec& reel = spec.reel;
                const double x = reel.at.x + double(column) * reel.pitch.x + reel.cell.width / 2 - place.x;
                // Rows count from 1: row 3 starts two pitches below reel.at.y.
                const double top = reel.at.y + (shapeOf(spec, line)[column] - 1) * reel.pitch.y - place.y;
                const auto [first, last] = inkAt(picture, int(x));
                EXPECT_GE(first, top) << "column " << column + 1;
                EXPECT_LE(last, top + reel.cell.height) << "column " << column + 1;
                // An empty column gives {rows, -1}, which can pass both checks above; only this
                // one catches it.
                EXPECT_LE(first, last) << "column " << column + 1;
            }
        }
    }
}

}  // namespace

}  // namespace art
