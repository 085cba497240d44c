/*
 * Draws the small body of a doll-like person and enlarges the head that goes with it. Both measure
 * from the face, the trunk in its size and the head around its chin. LargeHead works through its
 * lifetime: it changes the canvas's units when made and puts the old ones back at its end.
 */
#include "media/parts/Dolls.h"

namespace art {

void dollTrunk(Figure& figure, const Face& face, double foot, const Hue& cloth, const Drawing& dress, const Matter& weave) {
    const double u = face.size, broad = face.man ? 1.12 : 1;
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(face.centre + Point{x, y} * u, sharp); };
    figure.add(matter::skin, strand({at(0, .8), at(0, 1.1), at(0, 1.5)}, u * .5 * broad, u * .66 * broad), mix(face.skin, face.blush, .34));
    const LinePoint left(face.centre.x - 1.2 * broad * u, foot, corner), right(face.centre.x + 1.2 * broad * u, foot, corner);
    Line half{at(.27, 1.14, true), at(.6 * broad, 1.25), at(.94 * broad, 1.52), at(1.08 * broad, 2.1)}, outline{half.begin(), half.end()};
    outline.push_back(right);
    outline.push_back(left);
    // The left side is the right one mirrored and walked backwards, so that the outline runs round
    // without crossing itself. With the centre at 100, x 130 becomes 70.
    for (auto place = half.rbegin(); place != half.rend(); ++place) outline.push_back({{2 * face.centre.x - place->x, place->y}, place->corner});
    outline.push_back(at(0, 1.42));
    figure.add(weave, blob(outline), along(at(-1, 1.1), at(.9, 3), {{0, mix(cloth.body, cloth.light, .7)}, {.4, cloth.body}, {1, cloth.deep}}), dress);
}

LargeHead::LargeHead(Figure& figure, const Face& face, double zoom, double sunk) : canvas(figure.canvas) {
    cairo_get_matrix(canvas, &small);
    cairo_matrix_t large = small;
    const Point chin = face.centre + Point{0, 1.08 * face.size};
    cairo_matrix_translate(&large, chin.x, chin.y + sunk * face.size);
    cairo_matrix_scale(&large, zoom, zoom);
    // cairo applies the last step first: the chin goes to the origin, is scaled, then goes back
    // lower by `sunk`. At zoom 1.5, size 100 and sunk .2, a point 100 above the chin ends 150 - 20
    // = 130 above its old place.
    cairo_matrix_translate(&large, -chin.x, -chin.y);
    canvas.useUnits(large);
}

}  // namespace art
