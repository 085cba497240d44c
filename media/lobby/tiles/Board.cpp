#include "media/lobby/tiles/Board.h"

namespace lobby {

using namespace art;

Shape Board::shape(double inset) const {
    double in = edge + inset;
    return plate(in, in, size.w - 2 * in, size.h - 2 * in, corner - inset);
}

Layer Board::ground(const Stops& fromTop, const Light& light) const {
    const int rays = 17;
    Layer l = sheet(size);
    fill(l.c, shape(1), down(edge, size.h - edge, fromTop));
    clipped(l.c, shape(1), [&](cairo_t* c) {
        for (int i = 0; i < rays; i++) {
            double a = (i + .25) * 2 * PI / rays, b = a + PI / rays;
            fill(c, facet({heart, heart + polar(a, 300), heart + polar(b, 300)}), fading(heart, light.reach * 1.8, light.ray));
        }
        fill(c, disc(heart, light.reach), fading(heart, light.reach, light.glow));
    });
    return l;
}

Layer Board::frame(const Stops& metal, double width) const {
    Layer l = sheet(size);
    fill(l.c, shape(0), plain(0xffffff));
    cairo_set_operator(l.c, CAIRO_OPERATOR_CLEAR);
    fill(l.c, shape(width), plain(0xffffff));
    cairo_set_operator(l.c, CAIRO_OPERATOR_OVER);
    lit(l, matter::cast(metal));
    return l;
}

}  // namespace lobby
