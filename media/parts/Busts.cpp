/*
 * Cuts a bust off at its lower edge and draws a raised sleeve next to it.
 */
#include "media/parts/Busts.h"

#include "media/parts/Shades.h"

namespace art {

void endBelow(Figure& figure, double foot) {
    figure.view();
    // The edge is lowest at x = 75 and rises to both sides. For a foot of 131 it lies at 122 for x
    // = 22 and 128.
    fade(figure.canvas, painted(blob({{-10, -20, corner}, {160, -20, corner}, {160, foot - 34, corner}, {128, foot - 9}, {75, foot}, {22, foot - 9},
                                      {-10, foot - 34, corner}}), white));
}

void risingForearm(Figure& figure, Point root, Point wrist, double width, const Hue& sleeve, Colour cuff) {
    const Point elbow = between(root, wrist, .4) + Point{distance(root, wrist) * .1, 0};
    // This local name hides the function `across`, hence `art::across` below.
    const double across = angleOf(elbow, wrist) + pi / 2, half = width * .42;
    figure.add(matter::silk, strand({root, elbow, wrist}, width, width * .74),
               art::across({root.x - width * .5, 0}, {root.x + width * .8, 0}, sleeve));
    figure.add(matter::silk, wire({polar(wrist, across, half), polar(wrist, across, -half)}, width * .24), cuff);
}

}  // namespace art
