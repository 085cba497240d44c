/*
 * Paints a whole orange and a cut slice by adding shapes to the caller's figure from the back to
 * the front.
 */
#include "media/parts/Citrus.h"

#include "media/paint/Noise.h"

namespace art {

void orange(Figure& figure, Point centre, double radius) {
    const Drawing pores = [&](cairo_t* c) {
        // The seed comes from the centre, so the pores keep their places however often an orange
        // is drawn at the same spot.
        SeededRandom random(int(centre.x + centre.y));
        // The square root spreads the pores evenly; without it they would crowd in the middle.
        for (int i = 0; i < radius * 5; ++i)
            painted(disc(centre + dial(random.between(0, 2 * pi), radius * std::sqrt(random.between(0, 1))), .7), {0xc85a08, .3})(c);
    };
    figure.add(matter::wax, disc(centre, radius), around(centre - Point{radius, radius} * .3, radius * 1.5, {0xffc84a, 0xff8a1a, 0xd84a08}), pores);
    figure.add(matter::leaf, star(centre - Point{0, radius * .82}, 5, radius * .2, radius * .08), 0x3c8a24);
}

void citrusSlice(Figure& figure, Point centre, double radius, Colour peel, Colour flesh, double turn) {
    figure.add(matter::lacquer(radius * .1), disc(centre, radius), peel);
    figure.mark(disc(centre, radius * .87), 0xfff6d8);
    std::vector<Shape> segments;
    for (int i = 0; i < 9; i++) {
        // Segments lie 40 degrees apart and reach .27, about 15 degrees, to each side, which
        // leaves pale pith between them.
        const double a = i * 2 * pi / 9 + .2 + turn;
        segments.push_back(blob({{polar(centre, a, radius * .13), corner}, polar(centre, a - .27, radius * .68),
                                 polar(centre, a, radius * .8), polar(centre, a + .27, radius * .68)}));
    }
    figure.add(matter::wax, together(segments), around(centre, radius, {{0, mix(flesh, white, .5)}, {.6, flesh}, {1, peel}}));
}

}  // namespace art
