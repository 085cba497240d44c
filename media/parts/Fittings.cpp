/*
 * Builds metal fittings from simple outlines, filled or stroked, and adds them to the figure as
 * cast or forged matter. The white passed to the strokes gives a shape to be covered with metal,
 * whose colours come from the tones.
 */
#include "media/parts/Fittings.h"
#include "media/parts/Gems.h"

namespace art {

void rivet(Figure& figure, Point centre, double radius, const Tones& metal) {
    figure.add(matter::cast(metal), disc(centre, radius));
}

// `radius` is the outer edge: with 10 and a thickness of 2, the stroke runs along 9 and covers 8
// to 10.
void ring(Figure& figure, Point centre, double radius, double thickness, const Tones& metal) {
    figure.add(matter::cast(metal), drawn(disc(centre, radius - thickness / 2), white, thickness));
}

void band(Figure& figure, const Line& line, double width, const Tones& metal) {
    figure.add(matter::forged(metal, width * .4), drawn(curve(line), white, width));
}

void chain(Figure& figure, const Line& line, double link, const Tones& metal) {
    // Links of 10 are set 7.8 apart but measure 11, so neighbours overlap. A line with fewer than
    // two places draws nothing.
    const auto places = placesAlong(line, link * .78);
    for (size_t i = 0; i + 1 < places.size(); i++) {
        double turn = angleOf(places[i], places[i + 1]);
        Point middle = between(places[i], places[i + 1], .5);
        // Every other link of the chain is seen from its edge.
        Shape shape = oval(middle, link * .55, i & 1 ? link * .12 : link * .34, turn);
        figure.add(matter::cast(metal), drawn(shape, white, link * .22));
    }
}

void sunDisc(Figure& figure, Point centre, double radius, const Tones& metal, Colour heart) {
    figure.add(matter::forged(metal, radius * .3), star(centre, 12, radius, radius * .74));
    figure.mark(disc(centre, radius * .6), {0x1c0804, .85});
    bead(figure, centre, radius * .48, heart);
}

}  // namespace art
