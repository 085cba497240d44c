/*
 * Draws an envelope with a wax seal that rocks gently among roses and leaves, above a nameplate.
 * The phase becomes two motions: a tilt shared by envelope and seal, and a beat that swells the
 * seal. Both parts turn about the same middle, which keeps the seal on the flap. The leaves go in
 * before the envelope, and the flowers and seal after it.
 */
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_lissoma/Palette.h"
#include "media/slots/games/slot_lissoma/Symbols.h"

namespace art::slot_lissoma {

static const Point middle{75, 55};

static void envelope(Figure& figure, double tilt) {
    // Each part of the envelope has to pass through here, or it would stand still while the paper
    // turns. The gradients are not turned with it.
    auto place = [&](const Shape& shape) { return turned(shape, middle, tilt); };
    Matter paper{.relief = Relief::bevelled,
                 .edge = 2.4,
                 .depth = .7,
                 .ambient = .78,
                 .diffuse = .5,
                 .gloss = .1,
                 .focus = 10,
                 .rim = .5};
    figure.add(paper, place(plate(14, 14, 122, 84, 6)), down(14, 98, {{0, 0xfff6ea}, {1, 0xf0c8c0}}));
    figure.add(paper, place(facet("17,95 75,47 133,95")), down(47, 96, {{0, 0xffe6d8}, {1, cream}}));
    Shape flap = blob("15,17 | 135,17 | 84,61 75,65 66,61");
    figure.add(paper, place(flap), down(16, 64, {{0, 0xffffff}, {1, 0xffe0d4}}));
    figure.add(matter::cast(metal::roseGold),
               drawn(place(curve("17,19 | 66,60 75,63.5 84,60 133,19 |")), 0xffffff, 2.2));
    // A sprinkle of printed hearts on the open corners.
    for (Point at : {Point{28, 78}, {38, 88}, {122, 78}, {112, 88}, {26, 62}, {124, 62}})
        figure.mark(place(heart(at, 3)), alpha(crimson, .45));
}

static void seal(Figure& figure, double beat, double tilt) {
    // Without tilt the seal lies at 75, 61, six below the middle, because y grows downwards.
    // Adding the tilt to the angle carries it round with the paper.
    const Point at = polar(middle, pi / 2 + tilt, 6);
    const double r = 21 * (1 + .07 * beat);
    for (int side : {-1, 1})
        figure.add(matter::silk,
                   facet({{at.x + side * 4., at.y},
                          {at.x + side * 26., at.y + 26},
                          {at.x + side * 17., at.y + 27},
                          {at.x + side * 13., at.y + 36},
                          {at.x - side * 4., at.y + 6}}),
                   down(at.y, at.y + 36, {{0, crimson}, {1, 0x8a0c30}}));
    Line edge;
    for (int i = 0; i < 11; i++) {
        // The radius varies by up to 9 percent depending on i alone, so the uneven edge keeps its
        // form from frame to frame and only grows with the beat.
        Point point = polar(at, i * 2 * pi / 11, r * (1 + .09 * std::sin(i * 2.7)));
        edge.push_back({point.x, point.y});
    }
    figure.add(matter::wax, blob(edge),
               around({at.x - 5, at.y - 6}, r * 1.3, {{0, 0xff5068}, {.6, crimson}, {1, 0x7a0828}}));
    figure.mark(drawn(disc(at, r * .74), {0x6a0420, .7}, 1.8));
    // A copy, so that the deeper relief applies to the heart and not to the wax around it.
    Matter raised = matter::wax;
    raised.depth = 1;
    figure.add(raised, heart({at.x, at.y + 1}, r * .48), 0xff4a66);
}

void sealedLetter(Figure& figure, double phase) {
    figure.light = candleLight();
    const double tilt = -.06 + .05 * swing(phase, 3);
    for (Point tip : {Point{2, 16}, {12, 2}, {30, 4}}) greenLeaf(figure, {30, 28}, tip, 7);
    envelope(figure, tilt);
    rose(figure, {23, 24}, 15, 0xff5a8a, .3);
    rosebud(figure, {40, 13}, 8, 0xffa0c0, -1.2);
    seal(figure, pulse(phase, 4), tilt);
    nameplate(figure, "SCATTER", scatterViolet, metal::roseGold);
    figure.outline({0x2a0620, .95}, 1.1);
}

}  // namespace art::slot_lissoma
