/*
 * Draws a gently rocking letter with a beating wax seal and roses at one corner that keep still.
 * The envelope turns about one pivot and the seal is placed from the same pivot, so both must get
 * the same tilt or the seal slides off the flap. Leaves go behind the paper and flowers over it;
 * the seal, the nameplate and the contour follow.
 */
#include "media/parts/Cloth.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/lissoma/Palette.h"
#include "media/slots/lissoma/Symbols.h"

namespace art::lissoma {

static const P middle{75, 55};

static void envelope(Figure& figure, double tilt) {
    auto place = [&](const Shape& shape) { return turned(shape, middle, tilt); };
    Mat paper{.body = Body::Bevel, .width = 2.4, .depth = .7, .amb = .78, .dif = .5, .spec = .1, .shin = 10, .rim = .5};
    figure.part(paper, painted(place(plate(14, 14, 122, 84, 6)), down(14, 98, {{0, hex(0xfff6ea)}, {1, hex(0xf0c8c0)}})));
    // This lower fold peaks at y 47, and the flap painted after it reaches down to 65, so the flap
    // covers the peak.
    figure.part(paper, painted(place(facet({{17, 95}, {75, 47}, {133, 95}})), down(47, 96, {{0, hex(0xffe6d8)}, {1, cream}})));
    Shape flap = blob({{15, 17, corner}, {135, 17, corner}, {84, 61}, {75, 65}, {66, 61}});
    figure.part(paper, painted(place(flap), down(16, 64, {{0, hex(0xffffff)}, {1, hex(0xffe0d4)}})));
    figure.part(matter::metal(ROSE_GOLD),
        drawn(place(curve({{17, 19, corner}, {66, 60}, {75, 63.5}, {84, 60}, {133, 19, corner}})), hex(0xffffff), 2.2));
    // A sprinkle of printed hearts on the open corners.
    for (P at : {P{28, 78}, {38, 88}, {122, 78}, {112, 88}, {26, 62}, {124, 62}})
        figure.flat(painted(place(heart(at, 3)), plain(al(crimson, .45))));
}

static void seal(Figure& figure, double beat, double tilt) {
    // PI / 2 points down, so without tilt the seal sits at {75, 61}, over the flap's tip at {75,
    // 65}. Only its place turns with the letter: the ribbons and the heart stay upright.
    const P at = polar(middle, PI / 2 + tilt, 6);
    const double r = 21 * (1 + .07 * beat);
    for (int side : {-1, 1})
        figure.part(matter::silk(),
            painted(facet({{at.x + side * 4., at.y}, {at.x + side * 26., at.y + 26}, {at.x + side * 17., at.y + 27},
                        {at.x + side * 13., at.y + 36}, {at.x - side * 4., at.y + 6}}),
                down(at.y, at.y + 36, {{0, crimson}, {1, hex(0x8a0c30)}})));
    std::vector<Node> edge;
    for (int i = 0; i < 11; i++) {
        // The sine makes the rim uneven by up to 9 percent, and in the same way in each frame,
        // since it depends on i alone. The beat only scales it.
        P point = polar(at, i * 2 * PI / 11, r * (1 + .09 * std::sin(i * 2.7)));
        edge.push_back({point.x, point.y});
    }
    figure.part(
        matter::wax(), painted(blob(edge), around({at.x - 5, at.y - 6}, r * 1.3, {{0, hex(0xff5068)}, {.6, crimson}, {1, hex(0x7a0828)}})));
    figure.flat(drawn(disc(at, r * .74), hex(0x6a0420, .7), 1.8));
    Mat raised = matter::wax();
    raised.depth = 1;
    figure.part(raised, painted(heart({at.x, at.y + 1}, r * .48), plain(hex(0xff4a66))));
}

Layer sealedLetter(double scale, double phase) {
    Figure figure = cellFigure(scale);
    figure.li = candleLight();
    const double tilt = -.06 + .05 * swing(phase, 3);
    for (P tip : {P{2, 16}, {12, 2}, {30, 4}}) greenLeaf(figure, {30, 28}, tip, 7);
    envelope(figure, tilt);
    rose(figure, {23, 24}, 15, hex(0xff5a8a), .3);
    rosebud(figure, {40, 13}, 8, hex(0xffa0c0), -1.2);
    seal(figure, pulse(phase, 4), tilt);
    nameplate(figure, "SCATTER", scatterViolet, ROSE_GOLD);
    figure.outline(hex(0x2a0620, .95), 1.1);
    return std::move(figure.acc);
}

}  // namespace art::lissoma
