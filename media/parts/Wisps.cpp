/*
 * Erases the lower part of what a figure already holds and lays a row of seven puffs over the cut,
 * three of them with a curl inside. It must therefore run after the parts that it is to end.
 */
#include "media/parts/Wisps.h"

namespace art {

void wisps(Figure& figure, Point middle, double halfWidth, double high, const Hue& hue, double drift) {
    constexpr Matter vapour{.depth = .7, .ambient = .8, .diffuse = .42, .gloss = .04, .rim = .6, .shade = .3, .soft = 1.2};
    constexpr double lifts[] = {.0, .3, .02, .44, .1, .34, .0};
    // What would end beneath them goes from the figure itself.
    cairo_t* body = figure.canvas;
    // The save and restore keep the CLEAR operator from reaching later drawing on this canvas.
    cairo_save(body);
    cairo_set_operator(body, CAIRO_OPERATOR_CLEAR);
    plate(middle.x - halfWidth * 2, middle.y, halfWidth * 4, high * 9)(body);
    cairo_fill(body);
    cairo_restore(body);
    std::vector<Shape> puffs;
    std::vector<Drawing> curls;
    for (int i = 0; i < 7; i++) {
        const double out = i / 3. - 1, radius = high * (.72 - .2 * out * out);
        const Point at = middle + Point{out * (halfWidth - radius * 1.4) + drift, high * (.12 - lifts[i])};
        puffs.push_back(oval(at, radius * 1.5, radius));
        // Only puffs 1, 3 and 5 get a curl; they are the ones lifted highest.
        if (i % 2 == 0) continue;
        const double way = out < 0 ? -1 : 1;
        Line curl;
        // The curl turns by .8 radians a step while its radius shrinks from .86 to .23 of the
        // puff's. Left of the middle it turns the other way.
        for (int step = 0; step < 8; step++) curl.push_back(polar(at + Point{0, high * .08}, pi / 2 - way * (pi * .5 + step * .8),
                                                                  radius * (.86 - step * .09)));
        curls.push_back(drawn(curve(curl), alpha(hue.deep, .6), high * .07));
    }
    figure.add(vapour, together(puffs), down(middle.y - high, middle.y + high * .6, {{0, hue.light}, {.5, hue.body}, {1, mix(hue.body, hue.deep, .5)}}),
               all(curls));
}

}  // namespace art
