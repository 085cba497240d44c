/*
 * Turns a drawing into a dark shape with a bright edge, and builds a flower from turned copies of
 * one petal.
 */
#include "media/parts/CelebrationParts.h"

namespace art {

void backlit(cairo_t* scene, const Drawing& thing, const Paint& dark, Colour edge, Point towards) {
    Layer body(scene);
    thing(body);
    tint(body, filled(dark));
    // The bright copy is shifted `towards` the light and then covered by the body, so a narrow
    // edge remains.
    shadow(scene, body, edge, towards, 1.3);
    body.put(scene);
}

Drawing flatFlower(int petals, double radius, double full, const Tones& fromHeart, Colour heart) {
    // Captures by value, because the drawing outlives this call. `fromHeart` needs at least one
    // tone for `front()`.
    return [=](cairo_t* c) {
        const Shape petal = scaled(blob({{0, 0, corner}, {full * .8, .45}, {full, .8}, {full * .4, 1}, {0, .95}, {-full * .4, 1}, {-full, .8},
            {-full * .8, .45}}),
                                   {0, 0}, radius, radius);
        for (int i = 0; i < petals; i++) {
            const Shape laid = turned(petal, {0, 0}, i * 2 * pi / petals);
            painted(laid, around({0, 0}, radius, fromHeart))(c);
            drawn(laid, alpha(fromHeart.front().colour * .6, .5), radius * .04)(c);
        }
        painted(disc({0, 0}, radius * .22), heart)(c);
    };
}

}  // namespace art
