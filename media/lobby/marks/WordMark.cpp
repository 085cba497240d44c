/*
 * Draws a brand's name as a gold logo with one frame of a light that crosses it. `wordMark` fits
 * and slants the letters, then lets the brand's `behind` and `before` draw into the same figure
 * around the gilding, so that outline and shadows follow letters and picture as one. The light
 * goes on last, straight onto the target.
 */
#include "media/lobby/marks/WordMark.h"

#include "media/lobby/marks/Lettering.h"

namespace art {

static const Size made{480, 170};
static constexpr Point middle{240, 92};

static Shape leaning(const Shape& shape, double lean) {
    return {[=](cairo_t* c) {
        // The slant keeps y 92 in place: with a lean of .2, a point at y 52 moves 8 to the right.
        // The old matrix returns once the path is built, so that a later stroke is not slanted
        // too.
        const cairo_matrix_t slant{1, 0, -lean, 1, lean * middle.y, 0};
        cairo_matrix_t before;
        cairo_get_matrix(c, &before);
        cairo_transform(c, &slant);
        shape(c);
        cairo_set_matrix(c, &before);
    }};
}

// A slanted band of light across the front of the letters, `at` units from the left. The letters' shading stays visible
// below it.
static void gleam(cairo_t* c, const Shape& letters, double at) {
    constexpr double half = 20;
    painted(letters, along({at - half, 0}, {at + half, half * .9}, {{0, {0xfffbe8, 0}}, {.5, {0xfffbe8, .56}}, {1, {0xfffbe8, 0}}}))(c);
}

static void twinkle(cairo_t* c, Point at, double size) {
    if (size <= 0) return;
    added(all({painted(disc(at, size), fading(at, size, {0xfff6d8, .9})),
               painted(star(at, 4, size * 1.5, size * .12), white)}))(c);
}

static void shimmer(cairo_t* c, const Shape& letters, int frame) {
    // The band starts at 16 in frame 1 and ends at 576 in frame 11, past the picture's right edge.
    if (frame > 0) gleam(c, letters, -40 + frame * 560. / (shimmerFrames - 2));
    // A star measures 15 in its brightest frame, then 9, 3 and 0 as frames move away from it, so
    // both are absent in frame 0.
    auto swell = [&](int brightest) { return 15 * std::max(0., 1 - std::abs(frame - brightest) / 2.5); };
    twinkle(c, {72, 66}, swell(3));
    twinkle(c, {402, 122}, swell(9));
}

void wordMark(cairo_t* c, const BrandLook& brand, Size size, int frame) {
    const MarkLook& look = brand.mark;
    // With `right` at 40 the name gets 380 units around x 280: it may start at 90 instead of 30
    // and end at 470 instead of 450.
    const Word word(look.text, fitted(look.text, brand.face.at(100, look.track), {420 - look.right - look.narrower, 78}),
                    {middle.x + look.right, middle.y});
    const Shape letters = leaning(word.without(look.replaced), look.lean);
    const Colour seam = Colour(brand.panel) * .8;
    fit(c, made, size, [&](cairo_t* c) {
        Figure mark(c, made);
        if (look.behind) {
            look.behind(mark, word);
            // A line that separates the letters from the picture behind them.
            mark.mark(drawn(letters, alpha(seam, .9), 8));
        }
        gild(mark, letters, look.face, look.side);
        if (look.before) look.before(mark, word);
        mark.outline(alpha(seam, .96), 3.6);
        shadow(c, mark.canvas, {brand.accent, .45}, {0, 0}, 7, 1.2);
        shadow(c, mark.canvas, {0x000004, .6}, {0, 3}, 3);
        mark.canvas.put(c);
        shimmer(c, letters, frame);
    });
}

}  // namespace art
