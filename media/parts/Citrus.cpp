#include "media/parts/Citrus.h"

namespace art {

void citrusSlice(Figure& figure, Point centre, double radius, Colour peel, Colour flesh, double turn) {
    figure.add(matter::lacquer(radius * .1), disc(centre, radius), peel);
    figure.mark(disc(centre, radius * .87), 0xfff6d8);
    std::vector<Shape> segments;
    for (int i = 0; i < 9; i++) {
        const double a = i * 2 * pi / 9 + .2 + turn;
        segments.push_back(blob({{polar(centre, a, radius * .13), corner}, polar(centre, a - .27, radius * .68),
                                 polar(centre, a, radius * .8), polar(centre, a + .27, radius * .68)}));
    }
    figure.add(matter::wax, together(segments), around(centre, radius, {{0, mix(flesh, white, .5)}, {.6, flesh}, {1, peel}}));
}

}  // namespace art
