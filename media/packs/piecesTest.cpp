/*
 * Draws simple shapes into pixel vectors, cuts them with piecesOf() and counts how often each
 * pixel is held. Each case also fixes the number of pieces and an upper limit for their total
 * area, so that both lost pixels and wasteful cuts show up.
 */
#include "media/packs/pieces.h"

#include <gtest/gtest.h>
#include <functional>

TEST(Pieces, CoverEachDrawnPixelOnceAndLittleElse) {
    const struct {
        const char* name;
        int columns, rows;
        std::function<bool(int x, int y)> drawn;
        int pieces, mostPixels;
    } cases[] = {
        {"nothing", 100, 50, [](int, int) { return false; }, 1, 1},
        {"a full scene", 1920, 1280, [](int, int) { return true; }, 1, 1920 * 1280},
        {"a picture within clear borders, with a clear pixel around", 300, 200,
         [](int x, int y) { return x >= 21 && x < 280 && y >= 31 && y < 170; }, 1, 262 * 141},
        {"a solid disc stays whole", 280, 280,
         [](int x, int y) { return (x - 140) * (x - 140) + (y - 140) * (y - 140) < 138 * 138; }, 1, 280 * 280},
        {"a frame around nothing", 300, 260,
         [](int x, int y) {
             // The distance to the nearest of the four edges, so the frame is 14 pixels thick.
             return std::min({x, y, 299 - x, 259 - y}) < 14;
         },
         4, 300 * 260 / 2},
        {"a line across the screen", 1500, 460, [](int x, int y) { return std::abs(y - x * 460 / 1500) < 8; }, 9,
         1500 * 460 / 4},
        {"two things far apart", 640, 100, [](int x, int) { return x < 40 || x > 600; }, 2, 85 * 100},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        std::vector<std::uint32_t> argb;
        // Row by row, as piecesOf() expects. The drawn pixels are half transparent, since any
        // alpha above 0 has to count as drawn.
        for (int y = 0; y < c.rows; ++y)
            for (int x = 0; x < c.columns; ++x) argb.push_back(c.drawn(x, y) ? 0x80ffffff : 0);
        const auto pieces = piecesOf(argb, c.columns);
        std::vector<int> held(argb.size());
        int pixels = 0;
        for (const Piece& piece : pieces) {
            // The lowest bit of either number survives the `|`, so this checks both for being
            // even.
            EXPECT_EQ((piece.left | piece.top) & 1, 0);
            pixels += piece.width() * piece.height();
            for (int y = piece.top; y < piece.bottom; ++y)
                for (int x = piece.left; x < piece.right; ++x) ++held[std::size_t(y) * c.columns + x];
        }
        int wrong = 0;
        // A drawn pixel must be in exactly one piece; a transparent one may be in none or one.
        for (std::size_t i = 0; i < argb.size(); ++i) wrong += argb[i] ? held[i] != 1 : held[i] > 1;
        EXPECT_EQ(wrong, 0) << "pixels that are missing or held twice";
        EXPECT_EQ(pieces.size(), c.pieces);
        // For the two things far apart, the pieces span columns 0 to 41 and 600 to 640: 81
        // columns, where the limit allows 85.
        EXPECT_LE(pixels, c.mostPixels);
    }
}
