/*
 * Supplies the parts of a celebration's scenery: an enlarged scene, a symbol on its feet, a board
 * with rays and the outline of the ground. Except for `enlargedScene`, which paints at once, the
 * functions return drawings, paints or shapes for the caller to use.
 */
#include "media/slots/WinSceneryParts.h"

#include "media/parts/Motion.h"

namespace art {

void enlargedScene(Layer& scene, const std::function<void(Layer&)>& draw) {
    placed([&](cairo_t* c) {
        Layer behind(c);
        draw(behind);
        behind.put(c);
    }, {0, 0}, 640. / 570)(scene);
}

Drawing standing(const SymbolArt& symbol, Point foot, double zoom) {
    const Drawing onItsFeet = [=](cairo_t* c) {
        cairo_translate(c, -symbolWidth / 2, -symbolHeight);
        drawnSymbol(c, symbol).put(c);
    };
    // Only the horizontal zoom keeps its sign: -2 mirrors the symbol at double size and leaves it
    // upright.
    return placed(onItsFeet, foot, zoom, std::abs(zoom));
}

// Rays from the middle of the board, faint enough for amounts to be read on them.
static Drawing rays(const Area& field) {
    const Point middle = field.middle();
    const double far = field.w * .7;
    std::vector<Shape> beams;
    // Each ray fills half of its 20 degree step, which leaves gaps of 10 degrees.
    for (int i = 0; i < 18; i++) beams.push_back(facet({middle, polar(middle, i * fullTurn / 18, far), polar(middle, (i + .5) * fullTurn / 18, far)}));
    return clipped(plate(field.grown(-3), 12), painted(together(beams), fading(middle, far, {0xfff0c0, .2})));
}

std::function<void(cairo_t* c, const Area& field)> boardOf(std::function<void(Figure& board, const Area& field)> draw, Colour line) {
    return [=](cairo_t* c, const Area& field) {
        // The margin of 34 leaves room for ornaments that reach beyond `field`. The rays lie over
        // what `draw` painted, and the outline closes the whole.
        Figure board(c, field.grown(34));
        draw(board, field);
        board.mark(rays(field));
        board.outline(line, 1.4);
        place(c, board.canvas, 6);
    };
}

Paint darkerAtEdges(const Area& field, Colour tone) { return around(field.middle(), field.w * .62, {{0, tone}, {.6, tone * .6}, {1, tone * .32}}); }

Shape slope(double high) {
    constexpr double foot = 90;
    // With `high` at 50 the edge starts at y = 40, passes 55 at x = 170 and meets the base line,
    // 90, at x = 438.
    return blob({{-20, foot - high, corner}, {60, foot - high * .96}, {170, foot - high * .7}, {300, foot - high * .3}, {438, foot, corner},
                 {-20, foot + 2, corner}});
}

}  // namespace art
