/*
 * Holds the light, the bead collar and the small drum that animals of this set can share. The
 * collar is worked out from two border lines, the drum from a middle and a radius, and both are
 * painted straight into the caller's figure, on top of what is there.
 */
#include "media/slots/cadrivex/Palette.h"

namespace art::cadrivex {

Light duskLight() {
    Light light = sun;
    light.rim = hex(0xffd9a0);
    return light;
}

void collar(Figure& figure, const std::vector<Node>& upper, const std::vector<Node>& lower, int rows) {
    const C rowColours[] = {coral, ivory, turquoise, sunYellow, coral};
    auto row = [&](double t) {
        std::vector<Node> line = upper;
        // Both lines need the same number of nodes, since lower is read at each index of upper.
        // Nodes are rebuilt from x and y alone, so a corner mark is not carried over.
        for (size_t i = 0; i < line.size(); i++) line[i] = {lerp(upper[i].x, lower[i].x, t), lerp(upper[i].y, lower[i].y, t)};
        return line;
    };
    // The second nodes stand for the whole collar, so each line needs at least two. From {78, 96}
    // to {78, 115} the width is 19, and three rows get about 6.3 each.
    const double width = distance({upper[1].x, upper[1].y}, {lower[1].x, lower[1].y});
    const double step = width / rows;
    for (int i = 0; i < rows; i++) {
        // The half puts a row in the middle of its strip: three rows lie at 1/6, 1/2 and 5/6 of
        // the way.
        const auto line = row((i + .5) / rows);
        // A band is a fifth wider than its strip, so that neighbouring bands overlap and leave no
        // gap.
        figure.part(matter::metal(COPPER), drawn(curve(line), hex(0xffffff), step * 1.2));
        beadString(figure, line, step * .46, {rowColours[i % 5], mix(rowColours[i % 5], ivory, .12)});
    }
}

void drum(Figure& figure, P centre, double radius) {
    figure.part(matter::metal(COPPER, radius * .2), painted(disc(centre, radius), plain(hex(0xffffff))));
    Stops skin{{0, hex(0xfff8e0)}, {.7, hex(0xf4d8a0)}, {1, hex(0xb87a3c)}};
    figure.part({.depth = .3, .amb = .85, .dif = .45, .spec = .1, .rim = 0},
        painted(disc(centre, radius * .78), around(centre, radius * .8, skin)));
    for (int i = 0; i < 8; i++) {
        P peg = polar(centre, i * PI / 4, radius * .88);
        figure.flat(painted(disc(peg, radius * .09), plain(hex(0x3a1008))));
        // Each lace runs from its peg to a point half a step further round, .39 being about half
        // of PI / 4, and ends on the skin, which reaches to .78 of the radius.
        figure.flat(drawn(
            curve({{peg.x, peg.y}, {polar(centre, i * PI / 4 + .39, radius * .62).x, polar(centre, i * PI / 4 + .39, radius * .62).y}}),
            hex(0x8a4a20, .7), radius * .06));
    }
    figure.flat(painted(starShape(centre, 8, radius * .4, radius * .2), plain(hex(0xc8401c, .9))));
}

}  // namespace art::cadrivex
