/*
 * Builds soft, shiny cloth from simple outlines. Ribbons, bows and ruffles go straight into the
 * caller's figure as silk, where pieces added later cover earlier ones, so the order of the calls
 * shapes the result. Folds are different: they come back as a drawing, which the caller can use as
 * the details of a shape of its own.
 */
#include "media/parts/Cloth.h"

namespace art {

void ribbon(Figure& figure, const Line& line, double width, Colour colour) {
    Drawing sheen = [&](cairo_t* c) {
        for (double side : {-.32, .32}) {
            Line stitch;
            for (size_t i = 0; i < line.size(); i++) {
                // The direction at a point runs from the neighbour before it to the one after it;
                // at either end the point itself takes the place of the absent neighbour.
                Point a = line[i ? i - 1 : 0], b = line[std::min(line.size() - 1, i + 1)];
                Point at = polar(line[i], angleOf(a, b) + pi / 2, side * width);
                stitch.push_back({at.x, at.y});
            }
            drawn(curve(stitch), alpha(mix(colour, 0xffffff, .7), .75), width * .09)(c);
        }
    };
    // The gradient reads the first and last points, so `line` must not be empty.
    figure.add(matter::silk, strand(line, width, width),
               along(line.front(), line.back(),
                     {{0, colour * .75},
                      {.3, mix(colour, 0xffffff, .3)},
                      {.55, colour * .8},
                      {.8, mix(colour, 0xffffff, .25)},
                      {1, colour * .8}}),
               sheen);
}

void bow(Figure& figure, Point knot, double size, Colour colour, double flutter) {
    const double x = knot.x, y = knot.y, s = size;
    // Shapes are laid out for the left only; the second pass mirrors them about the knot's x.
    auto sides = [&](const Shape& shape, Paint tone, const Drawing& details = {}) {
        for (bool right : {false, true})
            figure.add(matter::silk, right ? mirrored(shape, x) : shape, tone, details ? details : Drawing{});
    };
    const Tones silk{{0, mix(colour, 0xffffff, .4)}, {.5, colour}, {1, colour * .55}};
    Shape tail = blob({{x - s * .1, y, corner},
                       {x - s * .42, y + s * .42},
                       {x - s * (.62 + .1 * flutter), y + s * .95, corner},
                       {x - s * .42, y + s * .84, corner},
                       {x - s * .22, y + s * (1.02), corner},
                       {x - s * .12, y + s * .5},
                       {x + s * .06, y + s * .1, corner}});
    sides(tail, down(y, y + s, silk));
    Shape loop = blob({{x, y - s * .06, corner},
                       {x - s * .4, y - s * .46},
                       {x - s * .86, y - s * (.5 + .08 * flutter)},
                       {x - s, y - s * .04},
                       {x - s * .84, y + s * .34},
                       {x - s * .4, y + s * .26},
                       {x, y + s * .1, corner}});
    sides(loop, down(y - s * .5, y + s * .35, silk));
    // The dark inside of the loop has to come after the loop, which would otherwise hide it.
    Shape hollow = blob({{x - s * .34, y - s * .02, corner},
                         {x - s * .6, y - s * .2},
                         {x - s * .82, y - s * .12},
                         {x - s * .8, y + s * .12},
                         {x - s * .58, y + s * .14}});
    sides(hollow, down(y - s * .2, y + s * .15, {{0, colour * .4}, {1, colour * .7}}));
    // The knot comes last to cover the corners where both sides meet.
    figure.add(matter::silk, plate(x - s * .16, y - s * .19, s * .32, s * .38, s * .12),
               down(y - s * .2, y + s * .2, silk));
}

void ruffle(Figure& figure, const Line& line, double depth, Colour colour) {
    // Steps of .62 of the depth are shorter than a fold's width of 1.12, so neighbours overlap.
    const auto places = placesAlong(line, depth * .62);
    for (size_t i = 0; i < places.size(); i++) {
        Point at = places[i];
        Shape fold = blob({{at.x - depth * .3, at.y - depth * .2, corner},
                           {at.x + depth * .3, at.y - depth * .2, corner},
                           {at.x + depth * .56, at.y + depth * .72},
                           {at.x, at.y + depth},
                           {at.x - depth * .56, at.y + depth * .72}});
        figure.add(
            matter::silk, fold,
            down(at.y - depth * .2, at.y + depth, {{0, colour * .55}, {.6, colour}, {1, mix(colour, 0xffffff, .6)}}));
    }
}

Drawing folds(Point from, double spread, double length, int count, Colour shadow, Colour light) {
    // Captures copies, because the drawing runs after this call has returned.
    return [=](cairo_t* c) {
        for (int i = 0; i < count; i++) {
            // Each streak sits in the middle of its share: four streaks over a spread of 1 lie at
            // -.375, -.125, .125 and .375 from straight down.
            double angle = pi / 2 + ((i + .5) / count - .5) * spread;
            Point start = polar(from, angle, length * .06), tip = polar(from, angle, length),
                  middle = polar(polar(from, angle, length * .5), angle + pi / 2, length * .02 * ((i & 1) ? 1 : -1));
            // A streak ends at half its share of the arc: 12.5 for length 100, spread 1 and four
            // streaks.
            painted(strand({start, middle, tip}, length * .004, length * spread / count * .5),
                    i & 1 ? light : shadow)(c);
        }
    };
}

}  // namespace art
