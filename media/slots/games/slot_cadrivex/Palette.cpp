/*
 * Supplies the dusk light and the ornaments that the animals and the frame share. Each ornament is
 * built from back to front, metal or wood first and beads or paint over it, and its measures come
 * from the size or lines passed in, so it can be used at any scale. Nothing is kept between calls.
 */
#include "media/slots/games/slot_cadrivex/Palette.h"

namespace art::slot_cadrivex {

Light duskLight() {
    Light light;
    light.rim = 0xffd9a0;
    return light;
}

// Both lines need the same number of points, since they are paired by index, and at least two,
// since the second pair gives the width. The number of rows must be above zero because it divides
// that width.
void collar(Figure& figure, const Line& upper, const Line& lower, int rows) {
    const Colour rowColours[] = {coral, ivory, turquoise, sunYellow, coral};
    auto row = [&](double t) {
        Line line = upper;
        for (size_t i = 0; i < line.size(); i++)
            line[i] = {lerp(upper[i].x, lower[i].x, t), lerp(upper[i].y, lower[i].y, t)};
        return line;
    };
    // The width is taken at the second point only. For the crane it is 115 - 96 = 19, so three
    // rows get a step of 6.33 and beads of 2.9.
    const double width = distance({upper[1].x, upper[1].y}, {lower[1].x, lower[1].y});
    const double step = width / rows;
    for (int i = 0; i < rows; i++) {
        // Half a step centres each row in its share: three rows lie at 1/6, 1/2 and 5/6 of the way
        // down.
        const auto line = row((i + .5) / rows);
        // The copper band is a fifth wider than the step, so neighbouring bands overlap and no gap
        // opens between rows.
        figure.add(matter::cast(metal::copper), drawn(curve(line), 0xffffff, step * 1.2));
        beadString(figure, line, step * .46, {rowColours[i % 5], mix(rowColours[i % 5], ivory, .12)});
    }
}

void drum(Figure& figure, Point centre, double radius) {
    figure.add(matter::forged(metal::copper, radius * .2), disc(centre, radius));
    Tones skin{{0, 0xfff8e0}, {.7, 0xf4d8a0}, {1, 0xb87a3c}};
    figure.add({.depth = .3, .ambient = .85, .diffuse = .45, .gloss = .1, .rim = 0}, disc(centre, radius * .78),
               around(centre, radius * .8, skin));
    for (int i = 0; i < 8; i++) {
        // The pegs stand at .88 of the radius, on the hoop that shows between the skin's edge at
        // .78 and the rim. Each lace runs inwards to .62 and turns by .39, about half the space
        // between pegs.
        Point peg = polar(centre, i * pi / 4, radius * .88);
        figure.mark(disc(peg, radius * .09), 0x3a1008);
        figure.mark(drawn(
            curve({{peg.x, peg.y},
                   {polar(centre, i * pi / 4 + .39, radius * .62).x, polar(centre, i * pi / 4 + .39, radius * .62).y}}),
            {0x8a4a20, .7}, radius * .06));
    }
    figure.mark(star(centre, 8, radius * .4, radius * .2), {0xc8401c, .9});
}

void standingDrum(Figure& figure, Point foot, double height) {
    // w is half the width of the top, and top is the y of the drumhead, as foot marks the bottom.
    const double w = height * .34, top = foot.y - height;
    Shape body = blob({{foot.x - w, top, corner},
                       {foot.x - w * .86, top + height * .3},
                       {foot.x - w * .42, top + height * .58},
                       {foot.x - w * .62, foot.y, corner},
                       {foot.x + w * .62, foot.y, corner},
                       {foot.x + w * .42, top + height * .58},
                       {foot.x + w * .86, top + height * .3},
                       {foot.x + w, top, corner}});
    Drawing lacing = [&](cairo_t* c) {
        // Ten laces start at -w and end at w. Their lower points are drawn closer together, .13
        // apart instead of .2, because the body narrows there.
        for (int i = -5; i < 5; i++) {
            double x = foot.x + i * w * .2;
            drawn(curve({{x, top + 4}, {foot.x + (i + .5) * w * .13, top + height * .48}, {x + w * .2, top + 4}}),
                  0xf8e0b0, height * .016)(c);
        }
        for (double y : {.66, .74, .9})
            drawn(curve({{foot.x - w, top + height * y},
                         {foot.x, top + height * (y + .03)},
                         {foot.x + w, top + height * y}}),
                  {0xffb848, .8}, height * .02)(c);
    };
    figure.add(matter::wood, body,
               along({foot.x - w, 0}, {foot.x + w, 0}, {{0, 0x7a2c14}, {.5, 0xc8562a}, {1, 0x5a1c10}}), lacing);
    figure.add(matter::forged(metal::copper, 3), oval({foot.x, top + 2}, w * 1.08, w * .34));
    // The skin lies 2 above the hoop's centre and is smaller, so more copper shows at the front
    // than at the back.
    figure.add({.depth = .3, .ambient = .85, .diffuse = .4, .gloss = .1, .rim = 0},
               oval({foot.x, top}, w * .94, w * .26), around({foot.x, top}, w, {{0, 0xfff4d8}, {1, 0xd8a05c}}));
    beadString(
        figure,
        {{foot.x - w * .5, top + height * .56}, {foot.x, top + height * .6}, {foot.x + w * .5, top + height * .56}},
        height * .026, beadColours);
}

}  // namespace art::slot_cadrivex
