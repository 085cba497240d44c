/*
 * Builds a tile's background from nested outlines. The shape at a given inset is the base for both
 * the lit ground and the metal frame, so they fit each other at any size. The woven pattern stands
 * apart and needs just an area.
 */
#include "media/lobby/tiles/Board.h"

namespace art {

Shape Board::shape(double inset) const {
    // The corner shrinks along with the inset, which keeps the outlines evenly spaced around the
    // bends. With edge 9 and corner 24, an inset of 7 lies 16 inside the picture and has a corner
    // of 17.
    return plate(Area{0, 0, size.w, size.h}.grown(-edge - inset), corner - inset);
}

Drawing Board::ground(const Tones& fromTop, const Glow& glow) const {
    constexpr int rays = 17;
    std::vector<Drawing> light;
    for (int i = 0; i < rays; i++) {
        // A ray takes half of its share of the circle, so rays and gaps are equally wide.
        const double from = (i + .25) * 2 * pi / rays, to = from + pi / rays;
        light.push_back(painted(facet({heart, heart + dial(from, 300), heart + dial(to, 300)}),
                                fading(heart, glow.reach * 1.8, glow.ray)));
    }
    light.push_back(painted(disc(heart, glow.reach), fading(heart, glow.reach, glow.light)));
    return painted(shape(1), down(edge, size.h - edge, fromTop), all(light));
}

void Board::frame(cairo_t* c, const Tones& metal, double width) const {
    const Shape band{[outer = shape(0), inner = shape(width)](cairo_t* c) {
        // With the even-odd rule the inner outline cuts a hole, which leaves a band of the given
        // width.
        cairo_set_fill_rule(c, CAIRO_FILL_RULE_EVEN_ODD);
        outer(c);
        inner(c);
    }};
    Figure figure(c, size);
    figure.add(matter::cast(metal), band);
    figure.canvas.put(c);
}

Drawing damask(const Area& area, const Drawing& ornament, double step, double strength) {
    return [=](cairo_t* c) {
        Layer woven(c, area);
        // Rows are half a step apart and odd rows are shifted by half a step, so the ornaments
        // interlock. Both loops go slightly past the area to fill its edges.
        for (int row = 0; (row - .5) * step * .5 < area.h; ++row)
            for (double x = area.x + row % 2 * step / 2; x < area.x + area.w + step / 2; x += step)
                placed([&](cairo_t* c) { cairo_rotate(c, pi / 4), ornament(c); }, {x, area.y + row * step / 2}, step / 64)(woven);
        woven.put(c, strength);
    };
}

}  // namespace art
