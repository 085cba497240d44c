/*
 * Draws facial hair and wrinkles from points given in the head's own measure, where x is 0 in the
 * middle of the face and y grows downwards. onHead turns these into places on the sheet, and
 * widths are shares of face.size. Both beards end by calling their moustache, which then lies over
 * their upper edge.
 */
#include "media/parts/Beards.h"

namespace art {

void moustache(Figure& figure, const Face& face, const Hue& hair) {
    const auto at = [&](double x, double y) { return onHead(face, x, y); };
    for (const double side : {-1., 1.})
        hairTail(figure, {at(side * .02, .57), at(side * .34, .6), at(side * .64, .58), at(side * .84, .38)}, face.size * .24, face.size * .06, hair);
}

void beard(Figure& figure, const Face& face, const Hue& hair, double length) {
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(onHead(face, x, y), sharp); };
    // The lower edge ends at low + .1 in the middle and low - .1 beside it. Below a length of
    // about -.28 it would rise above the inner edge at 1.02.
    const double low = 1.2 + length;
    // The outline goes from ear to ear along the bottom, then back around the mouth, which leaves
    // the lips bare.
    tresses(figure, blob({at(-1.04, -.1, true), at(-1.08, .6), at(-.86, 1.1), at(-.5, low - .1), at(0, low + .1), at(.5, low - .1), at(.86, 1.1), at(1.08, .6),
                          at(1.04, -.1, true), at(.84, .42), at(.5, .5), at(.5, .78), at(0, 1.02), at(-.5, .78), at(-.5, .5), at(-.84, .42)}), hair,
            {{at(-1, -.1), at(-1.04, .5), at(-.9, 1.1)}, {at(-.56, .5), at(-.7, .9), at(-.5, low)}, {at(0, .96), at(0, 1.1), at(0, low + .1)},
             {at(.56, .5), at(.7, .9), at(.5, low)}, {at(1, -.1), at(1.04, .5), at(.9, 1.1)}}, face.size * .05);
    moustache(figure, face, hair);
}

void trimmedMoustache(Figure& figure, const Face& face, const Hue& hair) {
    const auto at = [&](double x, double y) { return onHead(face, x, y); };
    // Each half starts .05 beyond the middle, so the two overlap and leave no gap under the nose.
    for (const double side : {-1., 1.})
        figure.add(matter::fur, strand({at(side * -.05, .575), at(side * .28, .57), at(side * .54, .74)}, face.size * .16, face.size * .05), hair.body);
}

void trimmedBeard(Figure& figure, const Face& face, const Hue& hair) {
    // The beard's edge follows the chin when the head turns.
    const auto edge = [&](double x, double y, bool sharp = false) {
        // The shift grows with the square of y: the ears stay in place while the chin swings out.
        // At a turn of .5 it is about .15 of the size at y 1.38, but almost nothing at .06.
        return LinePoint(face.centre + Point{x + .16 * std::sin(face.turn) * y * y, y} * face.size, sharp);
    };
    const auto at = [&](double x, double y) { return onHead(face, x, y); };
    const double chin = 1.38 + .4 * face.chin;
    const Paint strands = down(edge(0, .1).y, edge(0, chin).y, {{0, hair.body}, {1, hair.deep}});
    // Inner points go through onHead instead, to stay with the mouth.
    figure.add(matter::fur, blob({edge(-1.03, .06, true), edge(-.99, .6), edge(-.66, 1.12), edge(0, chin), edge(.66, 1.12), edge(.99, .6), edge(1.02, .06, true),
                                  edge(.86, .5), at(.5, .92), at(0, .98), at(-.5, .92), edge(-.86, .5)}), strands);
    trimmedMoustache(figure, face, hair);
}

void laughLines(Figure& figure, const Face& face, double depth) {
    // depth scales only the opacity: 1 gives .42, and 0 makes the lines invisible.
    const Colour shade = alpha(shadeOf(face), .42 * depth);
    const auto line = [&](const Line& places, double width) {
        Line on;
        for (const LinePoint& place : places) on.push_back(onHead(face, place.x, place.y));
        figure.smudge(drawn(curve(on), shade, width * face.size), .012 * face.size);
    };
    for (const double side : {-1., 1.}) {
        line({{side * .27, .4}, {side * .46, .56}, {side * .52, .76}}, .045);  // a line from the nose around the mouth
        line({{side * .26, .25}, {side * .44, .31}, {side * .62, .24}}, .04);  // a line below the eye
        // Three creases fan out beside the eye: their heights differ by .138 at the inner end and
        // by .23 at the outer.
        for (const double turn : {-.08, .04, .15}) line({{side * .76, .03 + turn * .6}, {side * .92, .02 + turn}}, .028);
    }
    for (const double y : {-.6, -.72}) line({{-.36, y + .03}, {0, y}, {.36, y + .03}}, .03);
}

}  // namespace art
