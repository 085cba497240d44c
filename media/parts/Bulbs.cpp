/*
 * Draws single bulbs and strings of them, and adds a glow around a finished layer of lamps.
 */
#include "media/parts/Bulbs.h"

namespace art {

void bulb(Figure& figure, Point centre, double radius, Colour colour) {
    figure.add(matter::cast(metal::chrome), disc(centre, radius * 1.28));
    figure.mark(disc(centre, radius), around(centre, radius, {{0, white}, {.45, mix(colour, white, .6)}, {1, colour}}));
    figure.shine(centre, radius * 3, alpha(colour, .6));
}

// Bulbs hang one radius below the cable and take the colours in turn, starting again after the
// last. `colours` must not be empty, because its size is the divisor.
void bulbString(Figure& figure, const Line& cable, double spacing, double radius, const std::vector<Colour>& colours) {
    figure.mark(drawn(curve(cable), 0x241830, radius * .35));
    std::size_t number = 0;
    for (const Point at : placesAlong(cable, spacing)) {
        const Colour colour = colours[number++ % colours.size()];
        figure.halo(at + Point{0, radius}, radius * 3.4, {{0, alpha(colour, .7)}, {1, alpha(colour, 0)}});
        bulb(figure, at + Point{0, radius}, radius, colour);
    }
}

// Blurs two copies of the lamps, one three times as wide, and adds them to the scene; the sharp
// lamps go on last.
void shineOut(Layer& scene, const Layer& lamps, double reach) {
    for (const double far : {reach, reach * 3}) {
        Layer glow = lamps;
        blur(glow, far);
        glow.put(scene, 1, CAIRO_OPERATOR_ADD);
    }
    lamps.put(scene);
}

}  // namespace art
