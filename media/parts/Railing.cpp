/*
 * Cuts off what the canvas already holds below the rail's middle, then lays a wooden bar with
 * brass ends over the cut, so it must be called after the bust is drawn.
 */
#include "media/parts/Railing.h"

namespace art {

void railing(Figure& figure, Point middle, double halfWidth) {
    const double high = 13, left = middle.x - halfWidth, top = middle.y - high / 2;
    cairo_t* body = figure.canvas;
    cairo_save(body);
    cairo_set_operator(body, CAIRO_OPERATOR_CLEAR);
    // The cleared strip is twice as wide as the rail. It starts at the rail's mid-height, so the
    // bar hides the cut edge.
    plate(left - halfWidth, middle.y, halfWidth * 4, 200)(body);
    cairo_fill(body);
    cairo_restore(body);
    figure.add(matter::wood, plate(left, top, halfWidth * 2, high, 5), down(top, top + high, {0xe8a860, 0xa0602c, 0x5c2c14}), [&](cairo_t* c) {
        for (const double grain : {.36, .62})
            drawn(curve({{left, top + high * grain}, {middle.x - 20, top + high * (grain + .08)}, {middle.x + 24, top + high * (grain - .06)},
                         {left + halfWidth * 2, top + high * grain}}), {0x4a2010, .55}, 1.2)(c);
    });
    for (const double end : {left - 2, left + halfWidth * 2 - 10}) figure.add(matter::cast(metal::brass), plate(end, top - 2, 12, high + 4, 5));
}

}  // namespace art
