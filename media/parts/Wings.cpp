/*
 * Makes feathers in three forms: a lit part of a figure, rows of scales that serve as details of
 * another shape, and a small flat drawing. The first is added to the figure at once, while the
 * other two are returned as a Drawing and need a canvas later.
 */
#include "media/parts/Wings.h"

namespace art {

void feather(Figure& figure, const Feather& feather) {
    const Point quill = feather.quill, tip = feather.tip;
    const double length = distance(quill, tip), angle = angleOf(quill, tip);
    // The path is laid out with the quill at 0, 0 and the tip on the x axis. Cairo fixes the
    // points as they are added, so the old matrix can come back before the fill, and the gradient
    // is not turned along.
    Shape vane{[=](cairo_t* c) {
        cairo_matrix_t before;
        cairo_get_matrix(c, &before);
        cairo_translate(c, quill.x, quill.y);
        cairo_rotate(c, angle);
        double w = feather.halfWidth, b = feather.bend;
        // A feather is broadest near its tip, unlike a leaf.
        cairo_move_to(c, 0, 0);
        // The bend moves both sides the same way, so the vane bows while its ends at quill and tip
        // stay put.
        cairo_curve_to(c, length * .2, -w * .9 + b, length * .75, -w * 1.35 + b, length, -w * .12);
        cairo_curve_to(c, length * 1.02, w * .3, length * .9, w * 1.2 + b, length * .66, w * 1.1 + b);
        cairo_curve_to(c, length * .4, w + b, length * .15, w * .6 + b, 0, 0);
        cairo_close_path(c);
        cairo_set_matrix(c, &before);
    }};
    Drawing barbs = [=](cairo_t* c) {
        // Makes 11 pairs of barbs, from .16 to .91 of the length. At .62 radians, 1.9 half widths
        // reach about 1.1 half widths sideways, just to the vane's edge.
        for (double t = .16; t < .98; t += .075) {
            Point at = between(quill, tip, t);
            for (int side : {-1, 1}) {
                Point out = polar(at, angle + side * .62, feather.halfWidth * 1.9);
                drawn(curve({{at.x, at.y}, {out.x, out.y}}), alpha(feather.dark * .6, .25), .45)(c);
            }
        }
        drawn(curve({{quill.x, quill.y}, {tip.x, tip.y}}), alpha(mix(feather.light, 0xffffff, .5), .7), .7)(c);
    };
    figure.add(matter::feather, vane,
               along(quill, tip, {{0, feather.dark * .7}, {.4, feather.dark}, {1, feather.light}}), barbs);
}

Drawing plumage(Point from, Point to, double width, double height, std::function<Colour(Point)> colour) {
    return [=](cairo_t* c) {
        int row = 0;
        // Works from the lowest row upwards, so that each row covers the upper ends of the one
        // below. Width and height must be above 0, or the loops would not end.
        for (double y = to.y; y > from.y - height; y -= height, row++)
            for (double x = from.x - (row & 1 ? width / 2 : 0); x < to.x + width; x += width) {
                Colour tone = colour({x, y});
                // A scale is 1.24 widths broad but the step is one width, so neighbours overlap
                // and leave no gaps.
                double w = width * .62, h = height * 1.7;
                cairo_move_to(c, x - w, y - h);
                cairo_curve_to(c, x - w, y - h * .2, x - w * .5, y, x, y + height * .25);
                cairo_curve_to(c, x + w * .5, y, x + w, y - h * .2, x + w, y - h);
                cairo_close_path(c);
                down(y - h, y + height * .25,
                     {{0, tone * .45}, {.55, tone * .85}, {.86, tone}, {1, mix(tone, 0xffffff, .45)}})(c);
                // Keeps the path, because the stroke below outlines the same scale.
                cairo_fill_preserve(c);
                Paint(alpha(tone * .3, .6))(c);
                cairo_set_line_width(c, .45);
                cairo_stroke(c);
            }
    };
}

Drawing flatFeather(Colour dark, Colour light) {
    return all({painted(blob("-19,2 | -8,-7 8,-8 20,-2 | 10,5 2,7 | 0,3 -4,8 | -12,6"), along({-18, 5}, {18, -4}, {{0, dark}, {.6, light}, {1, light}}),
                        drawn(together({curve("-8,-8 -2,0"), curve("0,-9 6,-1"), curve("-6,8 -3,1"), curve("4,8 8,0")}), alpha(dark, .5), 1.2)),
                drawn(curve("-22,4 -4,1 16,-2"), mix(light, white, .6), 1.5)});
}

}  // namespace art
